import { randomUUID } from "node:crypto";
import type { Domain } from "../../core/types";
import { fileUrl } from "../Upload/files";

export const fields: Domain["fields"] = {
	AiReceptionistCallLog: {
		signedCallRecordingUrl: ({ recording }, _, context) =>
			recording && `${fileUrl(recording, context)}?signature=${randomUUID()}`,
	},
};

export const query: Domain["query"] = {
	aiReceptionistUsageAndActivityReport: ({ filter }, { db }) => {
		const { after, before } = filter?.createdAt ?? {};
		return db
			.all("AiReceptionistSession")
			.filter(({ status }) => !filter?.status || status === filter.status)
			.filter(({ createdAt }) => !after || createdAt > after)
			.filter(({ createdAt }) => !before || createdAt < before)
			.sort((one, other) => other.createdAt.localeCompare(one.createdAt));
	},
	aiReceptionistSettings: (_, { db }) => db.all("AiReceptionistSettings")[0],
};

export const mutation: Domain["mutation"] = {
	aiReceptionistSettingsEdit: ({ input }, { db }) => {
		const [settings] = db.all("AiReceptionistSettings");
		return { settings: settings && db.update(settings, input) };
	},
	aiReceptionistBulkSessionStatusUpdate: ({ input }, { db }) => {
		for (const id of input.conversationIds)
			db.update(db.getOrThrow("AiReceptionistSession", id), { status: input.status });
		return { success: true };
	},
};
