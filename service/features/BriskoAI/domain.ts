import { randomUUID } from "node:crypto";
import { Refusal } from "../../core/errors";
import type { Domain } from "../../core/types";

export const rest: Domain["rest"] = {
	"GET /voice_ai_disposable_key": ({ context }) => {
		if (!context) throw new Refusal(401, { errors: { system: "Sign in first" } });
		return { value: `voice-${randomUUID()}`, expires_at: +context.now + 60_000 };
	},
};
