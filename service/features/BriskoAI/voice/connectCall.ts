import type { RTCDataChannel, RTCPeerConnection } from "werift";

interface CallOptions {
	/** The browser's WebRTC description of its end. */
	offer: string;
	/** Gets the channel for messages once it is open. */
	onChannelOpen: (channel: RTCDataChannel) => void;
	onEnd: () => void;
}

/** The service's end of a call. */
export interface ConnectedCall {
	/** Its WebRTC description, with which the browser connects. */
	answer: string;
	/** Breaks the connection without notice, as in a tunnel: the phone has to find out by itself. */
	breakOff(): void;
}

/** Removes all addresses but the loopback, so that traffic stays on this machine. */
const onlyLoopback = (sdp: string) =>
	sdp
		.split("\r\n")
		.filter((line) => !line.startsWith("a=candidate") || line.includes(" 127.0.0.1 "))
		.join("\r\n");

/** Accepts a browser's call. */
export async function connectCall({
	offer,
	onChannelOpen,
	onEnd,
}: CallOptions): Promise<ConnectedCall> {
	// Loaded only here, since it takes a while and most runs of the service don't need it.
	const werift = await import("werift");
	const connection: RTCPeerConnection = new werift.RTCPeerConnection({
		iceServers: [],
		iceAdditionalHostAddresses: ["127.0.0.1"],
	});
	connection.onDataChannel.subscribe((channel) => {
		if (channel.readyState === "open") return onChannelOpen(channel);
		channel.stateChanged.subscribe((state) => {
			if (state === "open") onChannelOpen(channel);
		});
	});
	connection.connectionStateChange.subscribe((state) => {
		if (["closed", "failed", "disconnected"].includes(state)) onEnd();
	});
	await connection.setRemoteDescription({ type: "offer", sdp: onlyLoopback(offer) });
	for (const transceiver of connection.getTransceivers()) transceiver.setDirection("sendrecv");
	// With its default it would ask a public server for its own address.
	for (const transport of connection.iceTransports) transport.connection.stunServer = undefined;
	await connection.setLocalDescription(await connection.createAnswer());
	return {
		answer: onlyLoopback(connection.localDescription?.sdp ?? ""),
		breakOff() {
			for (const transport of connection.iceTransports) void transport.connection.close();
		},
	};
}
