import { useEffect } from 'react';
import { saveItem } from '../../../core/storage/storage';
import { onAppLink } from '../../../platform/appLinks';

const lastLink = 'dlStore';

/** Keeps a link that says which part of the app it is for. Nothing reads it. */
export function recordLink(dynamicLink: string): void {
  const screen = dynamicLink.match(/[?&]dpl=([^&#]*)/i)?.[1];
  if (screen !== undefined) void saveItem(lastLink, JSON.stringify([{ screen, dynamicLink }]));
}

export function DynamicLinkListener() {
  useEffect(() => onAppLink(recordLink), []);
  return null;
}
