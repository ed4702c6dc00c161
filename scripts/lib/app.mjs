import { launch } from "./processes.mjs";

/** Starts the built app with its service. Resolves with what `start.mjs` reports once both are up. */
export function startApp(options = []) {
	return new Promise((resolve, reject) => {
		const { ended, end } = launch("node", ["scripts/start.mjs", "--built", ...options], {
			onLine: (line) => {
				if (line.startsWith('{"ready"')) resolve({ ...JSON.parse(line), end });
			},
		});
		void ended.then(({ output }) => reject(new Error(`${output}\nThe app did not start.`)));
	});
}
