/**
 * Kills the servers through the global startServers leaves, if it is set.
 */
export default function stopServers(): void {
  (globalThis as { stopServers?: () => void }).stopServers?.();
}
