import { createServer } from "node:net";
import { bundler, bundlerSettings } from "./bundler.mjs";
import { startDevelopmentProxy } from "./developmentProxy.mjs";
import { startServer } from "./startServer.mjs";

/** A port for the development server, which listens on whatever address "localhost" stands for. */
async function findFreePort() {
	const server = createServer();
	const port = await new Promise((resolve) => {
		server.listen(0, "localhost", () => resolve(server.address().port));
	});
	await new Promise((resolve) => server.close(resolve));
	return port;
}

const BUNDLER_NOISE = /^(at |Starting|Skipping|Logs for|› |Web Bundled)/;

/**
 * The bundler repeats the page's console output. Returns a function that recognises the lines which are
 * neither warnings nor errors.
 */
function createNoiseFilter() {
	let isAfterNoise = false;
	return (line) => {
		const [, level] = /^(?:Web)?\s+([A-Z]\w+)\s/.exec(line) ?? [];
		// A line without a level belongs to the last one that had a level, or to the bundler's own output.
		if (level) isAfterNoise = ["DEBUG", "INFO", "LOG"].includes(level);
		return isAfterNoise || BUNDLER_NOISE.test(line.trim());
	};
}

/** Fetches page and script once, so that "ready" means the app opens at once. */
async function prepareFirstVisit(app) {
	const pageResponse = await fetch(app, { headers: { accept: "text/html" } });
	const page = await pageResponse.text();
	const scriptPath = page.match(/<script src="([^"]+)"/)?.[1];
	if (!scriptPath) return;
	const scriptResponse = await fetch(new URL(scriptPath, app));
	await scriptResponse.arrayBuffer();
}

/** Starts the server whose page follows edits of the app. Resolves with the app's address. */
export async function startDevelopmentServer(service) {
	const port = await findFreePort();
	console.log("Bundling the app …");
	const args = [bundler, "start", "--web", "--localhost", "--port", String(port)];
	await startServer("The development server", args, {
		// With CI set it wouldn't follow edits.
		env: { ...bundlerSettings(), CI: "false" },
		readReadyLine: (line) => line.includes(`localhost:${port}`),
		isNoise: createNoiseFilter(),
	});
	const app = await startDevelopmentProxy(port, service);
	await prepareFirstVisit(app);
	return app;
}
