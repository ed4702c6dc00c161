import { type Details, telemetry } from "@/platform/telemetry";
import { recordError } from "@/utils/logging";
import type { User } from "@/utils/permissions";
import { readCopy, USER_STORAGE_KEY } from "@/utils/storage";

export type Attributes = Record<string, string | number | boolean | null | undefined>;

const withUnderscores = (text: string) => text.replace(/\s/g, "_");

const normalizeEventName = (name: string) =>
	withUnderscores(name).replace(/-/g, "_").replaceAll("_(Mobile)", "").replace(/[()]/g, "");

/** The app's analytics and the support chat's event log. These functions never throw or reject. */
export const Analytics = {
	async trackEvent(name: string, attributes: Attributes = {}): Promise<void> {
		try {
			const isAdmin = readCopy<User>(USER_STORAGE_KEY)?.admin === true;
			telemetry.tags({ user_role: isAdmin ? "admin" : "user" });
			const entries = Object.entries(attributes).map(([key, value]) => [
				withUnderscores(key),
				value,
			]);
			telemetry.event(normalizeEventName(name), Object.fromEntries(entries), "app analytics");
		} catch {
			// A failure of the analytics must not interrupt the caller.
		}
	},

	async trackIntercomEvent(name: string, metadata?: Details): Promise<void> {
		try {
			telemetry.event(name, metadata, "support chat");
		} catch (error) {
			recordError(error);
		}
	},
};
