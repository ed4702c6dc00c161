import type { RTCDataChannel, RTCPeerConnection } from "werift";

/** The service's side of a call. */
interface Call {
	answer: string;
	/** Breaks the connection without notice, as in a tunnel: the phone has to find out by itself. */
	vanish(): void;
}

/** Removes all addresses but the loopback, so that traffic stays on this machine. */
const onlyLoopback = (sdp: string) =>
	sdp
		.split("\r\n")
		.filter((line) => !line.startsWith("a=candidate") || line.includes(" 127.0.0.1 "))
		.join("\r\n");

/** Answers a browser's call. `listen` gets the channel for messages once it is open. */
export async function answerCall(
	offer: string,
	listen: (channel: RTCDataChannel) => void,
	onEnd: () => void,
): Promise<Call> {
	// Loaded only here, since it takes a while and most runs of the service don't need it.
	const werift = await import("werift");
	const call: RTCPeerConnection = new werift.RTCPeerConnection({
		iceServers: [],
		iceAdditionalHostAddresses: ["127.0.0.1"],
	});
	call.onDataChannel.subscribe((channel) => {
		if (channel.readyState === "open") return listen(channel);
		channel.stateChanged.subscribe((state) => {
			if (state === "open") listen(channel);
		});
	});
	call.connectionStateChange.subscribe((state) => {
		if (["closed", "failed", "disconnected"].includes(state)) onEnd();
	});
	await call.setRemoteDescription({ type: "offer", sdp: onlyLoopback(offer) });
	for (const transceiver of call.getTransceivers()) transceiver.setDirection("sendrecv");
	// With its default it would ask a public server for its own address.
	for (const { connection } of call.iceTransports) connection.stunServer = undefined;
	await call.setLocalDescription(await call.createAnswer());
	return {
		answer: onlyLoopback(call.localDescription?.sdp ?? ""),
		vanish() {
			for (const { connection } of call.iceTransports) void connection.close();
		},
	};
}
