import { randomUUID } from "node:crypto";
import type { Domain } from "../../core/types";
import { fileUrl } from "../Upload/domain";

export const fields: Domain["fields"] = {
	AiReceptionistCallLog: {
		signedCallRecordingUrl: ({ recording }, _, context) =>
			recording && `${fileUrl(recording, context)}?signature=${randomUUID()}`,
	},
};

export const query: Domain["query"] = {
	aiReceptionistUsageAndActivityReport: ({ filter }, { db }) => {
		const { after = "", before = "9" } = filter?.createdAt ?? {};
		return db
			.all("AiReceptionistSession")
			.filter(({ status }) => !filter?.status || status === filter.status)
			.filter(({ createdAt }) => createdAt > after && createdAt < before)
			.sort((a, b) => b.createdAt.localeCompare(a.createdAt));
	},
	aiReceptionistSettings: (_, { db }) => db.all("AiReceptionistSettings")[0],
};

export const mutation: Domain["mutation"] = {
	aiReceptionistSettingsEdit: ({ input }, { db }) => {
		const [settings] = db.all("AiReceptionistSettings");
		return { settings: settings && { ...db.update(settings, input) } };
	},
	aiReceptionistBulkSessionStatusUpdate: ({ input }, { db }) => {
		for (const id of input.conversationIds)
			db.update(db.getOrThrow("AiReceptionistSession", id), { status: input.status });
		return { success: true };
	},
};
