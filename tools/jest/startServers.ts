import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** One set of stand-in servers for all tests that talk to them. */
export default async function startServers(): Promise<void> {
  const servers = spawn('node', ['stand-in/start.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [line] = await once(servers.stdout, 'data');
  process.env.STAND_IN_ADDRESS = String(line).match(/http:\S+/)?.[0];
  Object.assign(globalThis, { stopServers: () => servers.kill() });
}
