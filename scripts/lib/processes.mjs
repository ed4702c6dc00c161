import { spawn } from "node:child_process";
import { lstatSync, mkdirSync, mkdtempSync, readFileSync, realpathSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { createInterface } from "node:readline";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("../..", import.meta.url));

/** The Node.js that `installPackages` installs if the machine's is too old for the packages. */
export const newerNode = join(
	root,
	`scripts/node/node_modules/node-${process.platform}-${process.arch}/bin/node`,
);

const { engines } = JSON.parse(readFileSync(join(root, "package.json"), "utf8"));
const ranges = engines.node.split(" || ");
const oldest = ranges.map((range) => range.replace(/^\D+/, ""));
export const neededNode = `Node.js ${oldest.join(", ")} or newer`;

/** Whether the packages support the machine's Node.js. With an older one they fail without saying why. */
export function isNodeNewEnough() {
	const { node } = process.versions;
	return ranges.some((range, index) => {
		const isLater = node.localeCompare(oldest[index], "en", { numeric: true }) >= 0;
		const [line] = oldest[index].split(".");
		return isLater && (range.startsWith(">") || node.startsWith(`${line}.`));
	});
}

/** The PATH for programs that start Node.js by themselves. */
export const searchPath = () =>
	isNodeNewEnough() ? process.env.PATH : `${dirname(newerNode)}:${process.env.PATH}`;

const running = new Set();

/** A child process leads a process group of its own, so that a signal also reaches what the child started. */
function signalGroup(child, signal) {
	try {
		process.kill(-child.pid, signal);
	} catch {
		// The process has already ended.
	}
}

/**
 * Starts a program, which ends with this script at the latest. `ended` resolves with the result and never
 * rejects. `onLine` gets each line of output; `output` has all of them.
 */
export function launch(command, args, { env, onLine } = {}) {
	const node = isNodeNewEnough() ? process.execPath : newerNode;
	const child = spawn(command === "node" ? node : command, args, {
		cwd: root,
		env: { ...process.env, PATH: searchPath(), ...env },
		detached: true,
		stdio: ["ignore", "pipe", "pipe"],
	});
	running.add(child);
	const lines = [];
	for (const input of [child.stdout, child.stderr])
		createInterface({ input }).on("line", (line) => {
			lines.push(line);
			// Limits the memory for a server that runs all day.
			if (lines.length > 20_000) lines.splice(0, 10_000);
			onLine?.(line);
		});
	const ended = new Promise((resolve) => {
		const finish = (ok, reason) => {
			running.delete(child);
			// While this script is ending, the end of its children isn't reported.
			if (!isEnding) resolve({ ok, reason, output: lines.join("\n") });
		};
		child.once("error", (error) => finish(false, error.message));
		child.once("close", (code, signal) => finish(code === 0, signal ?? `exit code ${code}`));
	});
	return { ended, end: () => end(child) };
}

async function end(child) {
	// As Ctrl-C does: after SIGTERM, the walks' runner would leave its browsers' folders behind.
	signalGroup(child, "SIGINT");
	const late = setTimeout(() => signalGroup(child, "SIGKILL"), 4000);
	if (child.exitCode === null && child.signalCode === null)
		await new Promise((resolve) => child.once("exit", resolve));
	clearTimeout(late);
	// Ends what is left of the group after its leader, such as a process that ignored the signal.
	signalGroup(child, "SIGKILL");
}

let isEnding = false;

/**
 * Handles signals: ends this script and everything that it started, whether a terminal signals the whole
 * process group or only this process.
 */
export function endOnSignal({ exitCode } = {}) {
	process.once("exit", () => {
		for (const child of running) signalGroup(child, "SIGKILL");
	});
	const stop = async (signal) => {
		if (isEnding) return;
		isEnding = true;
		await Promise.all([...running].map(end));
		process.exit(exitCode ?? { SIGHUP: 129, SIGINT: 130, SIGTERM: 143 }[signal]);
	};
	for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, stop);

	// npm doesn't pass on some signals and only exits itself: this script then ends too.
	if (process.env.npm_lifecycle_event) {
		const parent = process.ppid;
		setInterval(() => process.ppid !== parent && stop("SIGTERM"), 500).unref();
	}
}

/** Makes a temporary folder, which is removed when this script ends, for whatever reason. */
export function temporaryFolder(name) {
	const folder = mkdtempSync(join(tmpdir(), `brisko-${name}-`));
	// Programs that are being ended may still write into it.
	process.once("exit", () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));
	return folder;
}

/** A folder for the bundler's cache. Its content is executed, so it has to belong to this user. */
function cacheFolder() {
	const uid = process.getuid();
	const folder = join(tmpdir(), `brisko-${uid}`);
	mkdirSync(folder, { recursive: true, mode: 0o700 });
	return lstatSync(folder).uid === uid ? folder : temporaryFolder(uid);
}

/** The bundler's environment: offline, without changes to our files, and with a cache for each user. */
export function bundlerSettings() {
	return {
		TMPDIR: cacheFolder(),
		BROWSER: "none",
		EXPO_OFFLINE: "1",
		EXPO_NO_TELEMETRY: "1",
		// Otherwise it changes tsconfig.json.
		EXPO_NO_TYPESCRIPT_SETUP: "1",
		// Otherwise it announces itself in the network and downloads a debugger.
		EXPO_UNSTABLE_HEADLESS: "1",
	};
}

export const bundler = "node_modules/expo/bin/cli";

/** Whether Node.js was started with this module (an `import.meta`), and not with one that imports it. */
export const isStarted = ({ filename }) => filename === realpathSync(process.argv[1]);

/** Prints a message and ends. */
export function giveUp(message) {
	console.error(message);
	process.exit(1);
}
