/**
 * The page about blood donation. Shown inside the app, it posts the addresses of its links in place
 * of following them: a browser lets nobody watch a foreign page.
 */
export const bloodDonationPage = `<!doctype html>
<html lang="fr">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>Don du sang</title>
  <style>
    body { margin: 24px; font: 17px/1.5 sans-serif; color: #4a4a4a }
    h1 { font-size: 24px; color: #c8102e }
    li { margin: 16px 0 }
  </style>
  <h1>Donner son sang, c’est sauver des vies</h1>
  <p>Toute personne en bonne santé, de 18 à 60 ans et de plus de 50 kg, peut donner son sang.</p>
  <h2>Où donner ?</h2>
  <ul>
    <li>Centre de transfusion de Casablanca<br>
      <a href="https://maps.app.goo.gl/casablanca">Itinéraire</a></li>
    <li>Centre de transfusion de Rabat<br>
      <a href="https://www.google.com/maps/search/?api=1&query=34.0209,-6.8416">Itinéraire</a></li>
  </ul>
  <p><a href="?page=questions">Questions fréquentes</a></p>
  <script>
    document.addEventListener('click', (event) => {
      const link = event.target.closest('a');
      if (!link || parent === window) return;
      event.preventDefault();
      parent.postMessage(link.href, '*');
    });
  </script>
</html>`;
