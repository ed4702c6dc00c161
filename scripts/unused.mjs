// Lists what the app's code has, but nobody needs.
import { endOnSignal, launch } from "./lib/processes.mjs";

endOnSignal();
const [names, options] = await Promise.all([
	launch("node", ["scripts/unusedNames.mjs"]).ended,
	launch("node", ["scripts/unusedOptions.mjs"]).ended,
]);
console.log(`${names.output}\n\n${options.output}`);
process.exitCode = names.ok && options.ok ? 0 : 1;
