import { spawn } from "node:child_process";
import { mkdtempSync, realpathSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { nodeProgram, searchPath } from "./nodeVersion.mjs";
import { root } from "./root.mjs";

/** How long a program may take to end by itself. */
const END_TIMEOUT_MS = 4000;
const PARENT_CHECK_MS = 500;
/** Limits the memory for the output of a server that runs all day. */
const MAX_OUTPUT_LINES = 20_000;

const runningChildren = new Set();
let isScriptEnding = false;

/** A child process leads a process group of its own, so that a signal also reaches what the child started. */
function signalGroup(child, signal) {
	try {
		process.kill(-child.pid, signal);
	} catch {
		// The process has already ended.
	}
}

async function endChild(child) {
	// As Ctrl-C does: after SIGTERM, the walks' runner would leave its browsers' folders behind.
	signalGroup(child, "SIGINT");
	const timeout = setTimeout(() => signalGroup(child, "SIGKILL"), END_TIMEOUT_MS);
	const isRunning = child.exitCode === null && child.signalCode === null;
	if (isRunning) await new Promise((resolve) => child.once("exit", resolve));
	clearTimeout(timeout);
	// Ends what is left of the group after its leader, such as a process that ignored the signal.
	signalGroup(child, "SIGKILL");
}

/**
 * Starts a program, which ends with this script at the latest. `ended` resolves with the result and never
 * rejects. `onLine` gets each line of output; `output` has all of them.
 */
export function launch(command, args, { env, onLine } = {}) {
	const program = command === "node" ? nodeProgram() : command;
	const child = spawn(program, args, {
		cwd: root,
		env: { ...process.env, PATH: searchPath(), ...env },
		detached: true,
		stdio: ["ignore", "pipe", "pipe"],
	});
	runningChildren.add(child);
	const lines = [];
	const addLine = (line) => {
		lines.push(line);
		if (lines.length > MAX_OUTPUT_LINES) lines.splice(0, MAX_OUTPUT_LINES / 2);
		onLine?.(line);
	};
	createInterface({ input: child.stdout }).on("line", addLine);
	createInterface({ input: child.stderr }).on("line", addLine);

	const ended = new Promise((resolve) => {
		const onEnd = (ok, reason) => {
			runningChildren.delete(child);
			// While this script is ending, the end of its children isn't reported.
			if (!isScriptEnding) resolve({ ok, reason, output: lines.join("\n") });
		};
		child.once("error", (error) => onEnd(false, error.message));
		child.once("close", (code, signal) => onEnd(code === 0, signal ?? `exit code ${code}`));
	});
	return { ended, end: () => endChild(child) };
}

/** The exit codes by which shells report that a signal ended a program. */
const signalExitCodes = { SIGHUP: 129, SIGINT: 130, SIGTERM: 143 };

/**
 * Handles signals: ends this script and everything that it started, whether a terminal signals the whole
 * process group or only this process. Without an `exitCode` it is the usual one for the signal.
 */
export function endOnSignal({ exitCode } = {}) {
	process.once("exit", () => {
		for (const child of runningChildren) signalGroup(child, "SIGKILL");
	});
	const endScript = async (signal) => {
		if (isScriptEnding) return;
		isScriptEnding = true;
		await Promise.all([...runningChildren].map(endChild));
		process.exit(exitCode ?? signalExitCodes[signal]);
	};
	for (const signal of Object.keys(signalExitCodes)) process.on(signal, endScript);

	// npm doesn't pass on some signals and only exits itself: this script then ends too.
	if (process.env.npm_lifecycle_event) {
		const npmProcess = process.ppid;
		const endWithNpm = () => {
			if (process.ppid !== npmProcess) void endScript("SIGTERM");
		};
		setInterval(endWithNpm, PARENT_CHECK_MS).unref();
	}
}

/** Makes a temporary folder, which is removed when this script ends, for whatever reason. */
export function temporaryFolder(name) {
	const folder = mkdtempSync(join(tmpdir(), `brisko-${name}-`));
	// Programs that are being ended may still write into it.
	process.once("exit", () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));
	return folder;
}

/** Whether Node.js was started with this module (an `import.meta`), and not with one that imports it. */
export const isMainModule = ({ filename }) => filename === realpathSync(process.argv[1]);

/** Prints a message and ends. */
export function giveUp(message) {
	console.error(message);
	process.exit(1);
}
