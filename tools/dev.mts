import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import { demoMembers, demoPassword } from '../stand-in/members.ts';
import { startStandIn } from '../stand-in/server.ts';
import { standInSettings } from '../stand-in/settings.ts';

/** The port, or the next one that nobody uses. */
const freePort = (port: number): Promise<number> =>
  new Promise((resolve) => {
    // Listens for a moment to see whether the port is free, and lets go of it before answering.
    // With 8081 taken, it tries 8082.
    const probe = createServer();
    probe.once('error', () => resolve(freePort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });

/**
 * Asks again every 300 ms until the answer is a success, with no limit; a refused connection
 * counts as not ready yet.
 */
async function waitFor(url: string): Promise<void> {
  for (;;) {
    const answer = await fetch(url).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

const usesRealServers = existsSync('.env');
const standIn = usesRealServers ? undefined : await startStandIn({ port: await freePort(4010) });

const port = await freePort(8081);
const address = `http://localhost:${port}`;
const bundler = spawn('npx', ['expo', 'start', '--port', String(port)], {
  env: {
    ...process.env,
    ...(standIn && standInSettings(standIn.address)),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  },
  stdio: 'inherit',
});
bundler.on('exit', (code) => process.exit(code ?? 0));

// The first request makes the bundle; the page then opens at once.
await waitFor(address);
const page = await (await fetch(address)).text();
/**
 * The address of the script may be relative, so it is resolved against the page's below.
 */
const script = page.match(/src="([^"]+\.bundle[^"]*)"/)?.[1];
if (script) await waitFor(new URL(script, address).href);

console.log(`\nThe app: ${address}`);
if (standIn) {
  console.log(`Stand-in servers: ${standIn.address}\n\nMembers (password ${demoPassword}):`);
  for (const { login, shows } of demoMembers) console.log(`  ${login}  ${shows}`);
} else {
  console.log('Servers: those of your .env file');
}
