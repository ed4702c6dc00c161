import { useEffect } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useLatest } from "@/utils/useLatest";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { comesInSight } from "../routeContext";
import type { ToolConfiguration, ToolDefinition } from "./ToolManager";

type Handler = NonNullable<ToolConfiguration["handler"]["current"]>;

/**
 * Offers a tool for as long as its caller is there and the person may use it, and while `isOffered`. `run` may
 * change at any time.
 */
export function useTool(definition: ToolDefinition, run: Handler, isOffered = true): void {
	const { toolManager } = useBriskoAIVoice();
	const { can } = useAuthorize();
	const handler = useLatest(run);
	const content = JSON.stringify(definition);
	// biome-ignore lint/correctness/useExhaustiveDependencies: another right or another text offers it anew
	useEffect(
		() =>
			isOffered ? toolManager.addTool({ definition: JSON.parse(content), handler }) : undefined,
		[toolManager, content, can, isOffered],
	);
}

export const refuse = (error: string) => ({ ok: false, error });

/** The model hears whether the screen has moved: "There you go" is wrong while a form asks whether it may be left. */
export async function went(hasWay: boolean, isInSight: () => boolean) {
	if (!hasWay) return refuse("This screen can't be opened in the user's app");
	if (await comesInSight(isInSight)) return { ok: true };
	return refuse(
		"It isn't on the screen yet. Something unsaved may be open there: then the app is asking the user whether to leave it.",
	);
}

/** What the model gave, where it is a text. */
export const textOf = (value: unknown): string | undefined =>
	typeof value === "string" && value ? value : undefined;
