import type { AddressInfo } from "node:net";
import type { Duplex } from "node:stream";
import { serveCable } from "./core/cable";
import { loadFeatures } from "./core/features";
import { createHttpServer } from "./core/http";
import { emailOf, people, SAMPLE_PASSWORD } from "./core/people";
import { permissionPresetOf, permissionsOf } from "./core/permissions";

/**
 * Starts the stand-in of the Brisko service. It has no access control, so by default it can only be reached
 * from this machine.
 */
export async function startService({ port = 0, host = "127.0.0.1" } = {}) {
	loadFeatures();
	const server = createHttpServer();
	serveCable(server);
	// The server waits for open WebSockets when it stops, but doesn't close them itself.
	const sockets = new Set<Duplex>();
	server.on("upgrade", (_, socket) => {
		sockets.add(socket);
		socket.on("close", () => sockets.delete(socket));
	});
	const listen = (triedPort: number) =>
		new Promise<void>((resolve, reject) => {
			server.once("error", reject).listen(triedPort, host, () => {
				server.off("error", reject);
				resolve();
			});
		});
	// If the port is taken, any free one is used.
	await listen(port).catch(() => listen(0));
	const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
	return {
		url,
		people: people.map(({ login, first, last, layout, role, rights }) => ({
			name: `${first} ${last}`,
			email: emailOf(login, ""),
			password: SAMPLE_PASSWORD,
			layout,
			// As the app's settings name it, such as "limited worker".
			role: rights
				? permissionPresetOf(permissionsOf(rights)).toLowerCase().replace("_", " ")
				: role,
		})),
		async stop() {
			server.closeAllConnections();
			for (const socket of sockets) socket.destroy();
			await new Promise((resolve) => server.close(resolve));
		},
	};
}

if (require.main === module) {
	void startService({ port: Number(process.env.PORT ?? 0), host: process.env.HOST }).then(
		({ url, people, stop }) => {
			console.log(JSON.stringify({ ready: true, service: url, people }));
			for (const signal of ["SIGTERM", "SIGINT"])
				process.once(signal, () => stop().then(() => process.exit(0)));
		},
	);
}
