// Starts the app's scripts for Android and iOS on a pretended phone, signed out and signed in:
//   node scripts/start-phone.mjs [FOLDER]      a folder with the plain script that is there already
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { bundlePhone } from "./build-phone.mjs";
import { linkedModules } from "./lib/linkedModules.mjs";
import { startOnPhone } from "./lib/pretendPhone.mjs";
import { endOnSignal, giveUp, launch } from "./lib/processes.mjs";

const claims = Buffer.from('{"account_id":1,"user_id":1,"exp":4000000000}').toString("base64url");
const starts = {
	out: { isDone: (texts) => texts.includes("Log In") },
	in: {
		// Without a network the app shows what the phone knows of a person, and nobody's rights are guessed.
		stored: {
			"@session": '{"accountId":"1","userId":"1"}',
			"@user": '{"copyVersion":1,"name":"Maya"}',
			"@account": '{"copyVersion":1,"createdAt":"2020-01-01"}',
		},
		secrets: { "@accessToken": `.${claims}.`, "@refreshToken": "refresh" },
		isDone: (texts) => texts.includes("Home") && texts.includes("More"),
	},
};

/** A process of its own for each start, since a script that never rests can't be stopped from within. */
async function startBoth(folder, platform) {
	for (const signedIn of Object.keys(starts)) {
		const start = launch("node", [import.meta.filename, folder, platform, signedIn]);
		const late = setTimeout(start.end, 60_000);
		const { ok, output, reason } = await start.ended;
		clearTimeout(late);
		if (!ok)
			throw new Error(
				`The ${platform} app doesn't start, signed ${signedIn} (${reason}):\n${output}`,
			);
		console.log(`${platform}, ${output}`);
	}
}

const [given, platform, signedIn] = process.argv.slice(2);
if (signedIn) {
	const file = readdirSync(given, { recursive: true }).find(
		(name) => name.includes(`/${platform}/`) && name.endsWith(".js"),
	);
	const shown = await startOnPhone(
		readFileSync(join(given, file), "utf8"),
		await linkedModules(platform),
		starts[signedIn],
	).catch((error) => giveUp(error.message.slice(0, 3000)));
	console.log(`signed ${signedIn}: ${shown.join(" · ")}`);
	process.exit();
}
const folder = given ?? mkdtempSync(join(tmpdir(), "brisko-phone-"));
endOnSignal();
// However it ends.
process.once("exit", () => given ?? rmSync(folder, { recursive: true, force: true }));
const platforms = ["android", "ios"];
// The plain script of what phones get as bytecode.
if (!given) await bundlePhone(folder, platforms, ["--no-bytecode"]);
for (const one of platforms) await startBoth(folder, one).catch((error) => giveUp(error.message));
