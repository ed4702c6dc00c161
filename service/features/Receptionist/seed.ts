import { SAMPLE_TIME_ZONE } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { generatedClientName } from "../Client/seed";
import { sampleRecording } from "./sampleRecording";

const HOUR = 3_600_000;

const written = new Intl.DateTimeFormat("en-US", {
	dateStyle: "medium",
	timeStyle: "short",
	timeZone: SAMPLE_TIME_ZONE,
});

const booking = [
	"AI: Greenfield Lawn and Garden, this is Robin. How can I help you?",
	"User: Hello, Harriet Bloom here. My hedge has grown over the fence. When could somebody have a look?",
	"AI: I can offer you Thursday at nine. Does that suit you?",
	"User: Thursday is perfect. Please ring first, the dog is in the garden.",
	"AI: I've noted that. You'll get a text with the details. Have a good day!",
].join("\n");

export const needs = ["Client", "SmsCommunication", "Request", "Task", "Job"];

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	db.create(
		"AiReceptionistSettings",
		{ smsEnabled: true, voiceEnabled: true, websiteChatEnabled: false },
		1,
	);
	db.all("AiReceptionistSession");
	if (business.settings.empty) return;
	business.files.set("call", {
		type: "audio/wav",
		get bytes() {
			return sampleRecording();
		},
	});

	let count = 0;
	const session = (hoursAgo: number, fields: Fields) => {
		const at = new Date(+now - hoursAgo * HOUR);
		// Newer versions of Node.js write a narrow space before "AM".
		const timestamp = written.format(at).replaceAll("\u202f", " ");
		const usual = { createdAt: at.toISOString(), timestamp, resources: [], tags: [] };
		db.create("AiReceptionistSession", { ...usual, ...fields }, ++count);
	};
	const call = (name: string | null, phoneNumber: string) => ({
		modalityType: "Call",
		sessionOrigin: {
			__typename: "AiReceptionistCallLog",
			clientId: name && idOf("Client", name),
			phoneNumber,
			recording: "call",
		},
	});
	const text = (name: string, phoneNumber: string) => ({
		modalityType: "Text",
		sessionOrigin: {
			__typename: "AiReceptionistInboundSms",
			conversationId: idOf("Conversation", name),
			phoneNumber,
		},
	});
	const resource = (type: string, kind: string) => {
		const [resourceObject] = db.all(kind);
		return resourceObject ? [{ type, resourceObject }] : [];
	};

	session(1, {
		...call("Harriet Bloom", "(208) 555-0111"),
		status: "NEEDS_ACTION",
		tags: ["Request created", "Needs action"],
		summary:
			"Harriet's hedge has grown over the fence. She would like somebody to look at it on Thursday at 9:00 AM, and asks for a call before, as the dog is in the garden.",
		friendlyTranscript: booking,
		resources: [...resource("WorkRequest", "Request"), ...resource("ToDo", "Task")],
	});
	session(3, {
		...call(null, "(208) 555-0175"),
		status: "NEEDS_ACTION",
		tags: ["Took a message"],
		summary: "A caller wants to know what it costs to have 40 feet of fence put up.",
		friendlyTranscript:
			"AI: Greenfield Lawn and Garden, this is Robin. How can I help you?\nUser: What does a fence cost? It's about forty feet.",
	});
	session(20, {
		...text("Nobody", "(208) 555-0172"),
		status: "FOR_REVIEW",
		tags: ["General inquiry"],
		summary: "Asked whether the business clears snow in the North End.",
		friendlyTranscript: "User: Hi! Do you also clear snow in the North End?",
	});
	session(26, {
		modalityType: "Website chat",
		status: "RESOLVED",
		tags: ["General inquiry", "No conversation"],
		summary: "",
		sessionOrigin: {
			__typename: "AiReceptionistWebsiteChat",
			subject: "Opening hours",
			message: "Are you open on Saturdays?",
		},
	});
	session(50, {
		...call("Desmond Achebe", "(208) 555-0112"),
		status: "RESOLVED",
		tags: ["Job scheduled"],
		summary: "Desmond booked the spring clean-up.",
		friendlyTranscript:
			"AI: How can I help you?\nUser: The spring clean-up, please. As every year.\nAI: It is booked.",
		resources: resource("WorkOrder", "Job"),
	});
	session(75, {
		...text("Harriet Bloom", "(208) 555-0111"),
		status: "NO_ACTION",
		tags: ["General inquiry"],
		summary: "Harriet asked for the opening hours on Saturdays.",
		friendlyTranscript: "User: Are you open on Saturdays?\nAI: We are, from 8:00 AM until noon.",
	});
	session(99, { ...call(null, "(208) 555-0199"), status: "NO_ACTION", tags: ["Spam"] });
	if (!large) return;
	const statuses = ["NEEDS_ACTION", "FOR_REVIEW", "NO_ACTION", "RESOLVED"];
	for (let at = 0; at < 1000; at++)
		session(100 + at, {
			...call(generatedClientName(at + 100), "(208) 555-0199"),
			status: statuses[at % 4],
			summary: "Asked for an appointment.",
			friendlyTranscript: booking,
		});
};
