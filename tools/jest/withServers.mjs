import { startStandIn } from '../../stand-in/server.ts';

/** An environment in which each test file has stand-in servers that nobody else talks to. */
export const withServers = (Environment) =>
  class extends Environment {
    async setup() {
      await super.setup();
      this.global.standIn = await startStandIn();
    }

    async teardown() {
      const { stop } = this.global.standIn;
      await super.teardown();
      await stop();
    }
  };
