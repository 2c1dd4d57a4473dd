/** What of Leaflet's own styles a map of markers needs, and the places of their drawings. */
export const mapStyles = `
.map { position: absolute; inset: 0; z-index: 0; overflow: hidden; background: #C9E3F0;
  touch-action: none; user-select: none; -webkit-user-select: none; outline-offset: -3px }
.leaflet-pane, .leaflet-marker-icon, .leaflet-overlay-pane svg { position: absolute; left: 0; top: 0 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1) }
.leaflet-marker-icon { pointer-events: none }
.leaflet-marker-icon > div { position: absolute; width: max-content }
.leaflet-marker-icon button, .leaflet-marker-icon [role=button] { pointer-events: auto }
.map-pin > div { transform: translate(-50%, -100%) }
.map-middle > div { transform: translate(-50%, -50%) }
`;
