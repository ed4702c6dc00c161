/** @jest-environment node */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { existsSync } from "node:fs";
import { connect } from "node:net";
import { createInterface } from "node:readline";

// Two servers. One is started by a shell and ignores SIGTERM, as the bundler's workers may.
const server = `require("node:net").createServer().listen(0, "127.0.0.1", function () {
	console.log(this.address().port);
})`;
const deaf = `for (const s of ["SIGTERM", "SIGINT", "SIGHUP"]) process.on(s, () => 0); ${server}`;
const script = `
	import { endOnSignal, launch, temporaryFolder } from "./scripts/lib/processes.mjs";
	endOnSignal({ exitCode: 0 });
	console.log(temporaryFolder("stopped"));
	const show = { onLine: (line) => console.log(line), env: ${JSON.stringify({ deaf })} };
	launch("sh", ["-c", '"$0" -e "$deaf" & wait', process.execPath], show);
	launch("node", ["-e", ${JSON.stringify(server)}], show);
`;

const acceptsConnections = async (port: string) => {
	const socket = connect(Number(port), "127.0.0.1");
	const isConnected = await once(socket, "connect").then(
		() => true,
		() => false,
	);
	socket.destroy();
	return isConnected;
};

test.each(["SIGTERM", "SIGINT", "SIGHUP"] as const)(
	"%s to a script alone ends all that it started, and removes its folder",
	async (signal) => {
		const parent = spawn(process.execPath, ["--input-type=module", "-e", script]);
		const lines: string[] = [];
		for await (const line of createInterface({ input: parent.stdout }))
			if (lines.push(line) === 3) break;
		const [folder = "", ...ports] = lines;
		expect(existsSync(folder)).toBe(true);
		expect(await Promise.all(ports.map(acceptsConnections))).toEqual([true, true]);

		parent.kill(signal);
		// Some programs signal both the script and its process group.
		setTimeout(() => parent.kill(signal), 1);
		expect(await once(parent, "exit")).toEqual([0, null]);
		expect(await Promise.all(ports.map(acceptsConnections))).toEqual([false, false]);
		expect(existsSync(folder)).toBe(false);
	},
);
