// Lists what the app's code has, but nobody needs.
import { endOnSignal, launch } from "./lib/processes.mjs";

endOnSignal();
const [names, options] = await Promise.all(
	["scripts/unusedNames.mjs", "scripts/unusedOptions.mjs"].map(
		(script) => launch("node", [script]).ended,
	),
);
console.log(`${names.output}\n\n${options.output}`);
process.exitCode = names.ok && options.ok ? 0 : 1;
