import { type ComponentType, useEffect, useReducer } from 'react';
import type { ScreenProps } from '../../core/navigation/navigate';

/** Each screen says which inputs it expects; whoever opens it keeps to that. */
export type Content = ComponentType<ScreenProps<never, never>>;

export type Screen = Content | LaterScreen;

class LaterScreen {
  content?: Content;
  private readonly fetch: () => Promise<Content>;

  constructor(fetch: () => Promise<Content>) {
    this.fetch = fetch;
  }

  async load(): Promise<void> {
    this.content ??= await this.fetch();
  }
}

/** A screen whose code is loaded when it is first opened, unless that was done ahead. */
export const onOpening = (fetch: () => Promise<Content>): Screen => new LaterScreen(fetch);

export function loadAhead(screen: Screen): void {
  if (screen instanceof LaterScreen) void screen.load();
}

/** What to draw for a screen: nothing while its code is on its way. */
export function useContent(screen: Screen): Content | undefined {
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    if (screen instanceof LaterScreen && !screen.content) void screen.load().then(drawAgain);
  }, [screen]);
  return screen instanceof LaterScreen ? screen.content : screen;
}
