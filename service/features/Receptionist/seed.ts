import { SAMPLE_TIME_ZONE } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { generatedClientName } from "../Client/seed";
import { sampleRecording } from "./sampleRecording";

const HOUR_MS = 3_600_000;

const timestampFormat = new Intl.DateTimeFormat("en-US", {
	dateStyle: "medium",
	timeStyle: "short",
	timeZone: SAMPLE_TIME_ZONE,
});

const bookingTranscript = [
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
	db.declareType("AiReceptionistSession");
	if (business.settings.empty) return;
	business.files.set("call", {
		type: "audio/wav",
		get bytes() {
			return sampleRecording();
		},
	});

	let sessionCount = 0;
	const createSession = (hoursAgo: number, fields: Fields) => {
		const createdAt = new Date(+now - hoursAgo * HOUR_MS);
		// Newer versions of Node.js write a narrow space before "AM".
		const timestamp = timestampFormat.format(createdAt).replaceAll("\u202f", " ");
		sessionCount += 1;
		db.create(
			"AiReceptionistSession",
			{ createdAt: createdAt.toISOString(), timestamp, resources: [], tags: [], ...fields },
			sessionCount,
		);
	};
	const callFrom = (clientName: string | null, phoneNumber: string) => ({
		modalityType: "Call",
		sessionOrigin: {
			__typename: "AiReceptionistCallLog",
			clientId: clientName && idOf("Client", clientName),
			phoneNumber,
			recording: "call",
		},
	});
	const textFrom = (clientName: string, phoneNumber: string) => ({
		modalityType: "Text",
		sessionOrigin: {
			__typename: "AiReceptionistInboundSms",
			conversationId: idOf("Conversation", clientName),
			phoneNumber,
		},
	});
	/** What the receptionist has created. `type` is the app's name for such a record. */
	const resourcesWith = (type: string, recordType: string) => {
		const [resourceObject] = db.all(recordType);
		return resourceObject ? [{ type, resourceObject }] : [];
	};

	createSession(1, {
		...callFrom("Harriet Bloom", "(208) 555-0111"),
		status: "NEEDS_ACTION",
		tags: ["Request created", "Needs action"],
		summary:
			"Harriet's hedge has grown over the fence. She would like somebody to look at it on Thursday at 9:00 AM, and asks for a call before, as the dog is in the garden.",
		friendlyTranscript: bookingTranscript,
		resources: [...resourcesWith("WorkRequest", "Request"), ...resourcesWith("ToDo", "Task")],
	});
	createSession(3, {
		...callFrom(null, "(208) 555-0175"),
		status: "NEEDS_ACTION",
		tags: ["Took a message"],
		summary: "A caller wants to know what it costs to have 40 feet of fence put up.",
		friendlyTranscript:
			"AI: Greenfield Lawn and Garden, this is Robin. How can I help you?\nUser: What does a fence cost? It's about forty feet.",
	});
	createSession(20, {
		...textFrom("Nobody", "(208) 555-0172"),
		status: "FOR_REVIEW",
		tags: ["General inquiry"],
		summary: "Asked whether the business clears snow in the North End.",
		friendlyTranscript: "User: Hi! Do you also clear snow in the North End?",
	});
	createSession(26, {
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
	createSession(50, {
		...callFrom("Desmond Achebe", "(208) 555-0112"),
		status: "RESOLVED",
		tags: ["Job scheduled"],
		summary: "Desmond booked the spring clean-up.",
		friendlyTranscript:
			"AI: How can I help you?\nUser: The spring clean-up, please. As every year.\nAI: It is booked.",
		resources: resourcesWith("WorkOrder", "Job"),
	});
	createSession(75, {
		...textFrom("Harriet Bloom", "(208) 555-0111"),
		status: "NO_ACTION",
		tags: ["General inquiry"],
		summary: "Harriet asked for the opening hours on Saturdays.",
		friendlyTranscript: "User: Are you open on Saturdays?\nAI: We are, from 8:00 AM until noon.",
	});
	createSession(99, { ...callFrom(null, "(208) 555-0199"), status: "NO_ACTION", tags: ["Spam"] });
	if (!large) return;
	const statuses = ["NEEDS_ACTION", "FOR_REVIEW", "NO_ACTION", "RESOLVED"];
	for (let index = 0; index < 1000; index++)
		createSession(100 + index, {
			...callFrom(generatedClientName(index + 100), "(208) 555-0199"),
			status: statuses[index % 4],
			summary: "Asked for an appointment.",
			friendlyTranscript: bookingTranscript,
		});
};
