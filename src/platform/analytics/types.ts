/** Counts one event. Nobody waits for it, and a failure is nobody's concern. */
export type LogEvent = (name: string) => void;
