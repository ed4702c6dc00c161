import { startServer } from "./startServer.mjs";

/** The same port each time, so that an open page works again after a restart. */
export const USUAL_SERVICE_PORT = 8181;

/** Starts the stand-in service. Resolves with its address, `service`, and the `people` who can sign in. */
export const startService = (env = {}) =>
	startServer("The stand-in service", ["--import", "tsx", "service/main.ts"], {
		env: { PORT: String(USUAL_SERVICE_PORT), ...env },
		readReadyLine: (line) => (line.startsWith('{"ready"') ? JSON.parse(line) : undefined),
	});
