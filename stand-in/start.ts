import { startStandIn } from './server.ts';

const { address } = await startStandIn({ port: Number(process.env.PORT ?? 4010) });
console.log(`Stand-in servers: ${address}`);
