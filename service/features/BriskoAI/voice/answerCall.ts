import type { RTCDataChannel, RTCPeerConnection } from "werift";

/** One call as the stand-in holds it. */
interface Call {
	answer: string;
	/** Breaks off without a word, as in a tunnel: the phone has to notice by itself. */
	vanish(): void;
}

/** Traffic stays on this machine: any other address of it is struck out. */
const onlyLoopback = (sdp: string) =>
	sdp
		.split("\r\n")
		.filter((line) => !line.startsWith("a=candidate") || line.includes(" 127.0.0.1 "))
		.join("\r\n");

/** Takes a call of a browser. `listen` gets the channel for messages once it is open. */
export async function answerCall(
	offer: string,
	listen: (channel: RTCDataChannel) => void,
	onEnd: () => void,
): Promise<Call> {
	// It takes a while to load, and most runs of the service never need it.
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
	// Without an address it would ask a public server for its own.
	for (const { connection } of call.iceTransports) connection.stunServer = undefined;
	await call.setLocalDescription(await call.createAnswer());
	return {
		answer: onlyLoopback(call.localDescription?.sdp ?? ""),
		vanish() {
			for (const { connection } of call.iceTransports) void connection.close();
		},
	};
}
