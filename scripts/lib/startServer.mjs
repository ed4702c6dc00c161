import { stripVTControlCharacters } from "node:util";
import { giveUp, launch } from "./processes.mjs";

const WATCH_LIMIT_ADVICE = `
The limit for watched files is too low. Either raise it, or start without following edits:
  sudo sysctl fs.inotify.max_user_watches=524288
  npm start -- --built`;

/**
 * Starts a program that should run as long as this one. Resolves with the first result of `readReadyLine`, which gets
 * each line of output and returns nothing while the program isn't up. Lines that aren't `isNoise` are printed.
 */
export function startServer(name, args, { env, readReadyLine, isNoise = () => false }) {
	return new Promise((resolve) => {
		const onLine = (line) => {
			const ready = readReadyLine(line);
			if (ready) resolve(ready);
			else if (line.trim() && !isNoise(stripVTControlCharacters(line))) console.error(line);
		};
		const { ended } = launch("node", args, { env, onLine });
		void ended.then(({ reason, output }) => {
			const isWatchLimit = output.includes("limit for number of file watchers");
			giveUp(`${name} ended by itself: ${reason}${isWatchLimit ? WATCH_LIMIT_ADVICE : ""}`);
		});
	});
}
