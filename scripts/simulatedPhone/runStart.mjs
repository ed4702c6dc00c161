// Runs one start of `starts.mjs` on the simulated phone, as `npm run phone` does in a process of its own for each:
//   node scripts/simulatedPhone/runStart.mjs FOLDER android|ios "signed out"
import { readFileSync } from "node:fs";
import { plainScript } from "../build-phone.mjs";
import { readLinkedModules } from "../lib/linkedModules.mjs";
import { giveUp } from "../lib/processes.mjs";
import { startOnPhone } from "./startOnPhone.mjs";
import { startsOn } from "./starts.mjs";

/**
 * The size of the script that runs before the first screen, in kB without comments. Lower these numbers when
 * it has shrunk.
 */
const usualSizes = {
	"signed out": { android: 3845, ios: 4058 },
	"signed in": { android: 3771, ios: 3971 },
};
/** The allowed growth. With more, old phones start later. */
const MAX_GROWTH = 1.05;

const [folder, platform, startName] = process.argv.slice(2);
const { isWrong, ...options } = startsOn(platform)[startName];
const script = readFileSync(plainScript(folder, platform), "utf8");
const linkedModules = readLinkedModules(folder, platform);
const { visibleTexts, scriptRunBefore } = await startOnPhone(script, linkedModules, options).catch(
	(error) => giveUp(error.message.slice(0, 3000)),
);
const screen = visibleTexts.join(" · ");
if (isWrong?.(visibleTexts)) giveUp(`This mustn't be on the screen: ${screen}`);

const { modules, bytes } = scriptRunBefore;
const size = `${modules} modules, ${(bytes / 1000).toFixed(0)} kB of script`;
const usualSize = usualSizes[startName]?.[platform];
if (usualSize && bytes > usualSize * 1000 * MAX_GROWTH)
	giveUp(
		`${size} run before the first screen, and ${usualSize} kB did: load later what it doesn't show.`,
	);
console.log(`${startName}: ${screen} (after ${size})`);
// The app's timers would keep the process alive.
process.exit();
