import { useEffect } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useLatest } from "@/utils/useLatest";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { waitUntilVisible } from "../openScreen";
import type { ToolConfiguration, ToolDefinition } from "./ToolManager";

type Handler = NonNullable<ToolConfiguration["handler"]["current"]>;

/**
 * Offers a tool to the model while the caller is mounted, the user may use it and `isOffered` is true.
 * `handleCall` may change at any time.
 */
export function useTool(definition: ToolDefinition, handleCall: Handler, isOffered = true): void {
	const { toolManager } = useBriskoAIVoice();
	const { can } = useAuthorize();
	const latestHandlerRef = useLatest(handleCall);
	const serializedDefinition = JSON.stringify(definition);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a change of rights or texts registers the tool again
	useEffect(() => {
		if (!isOffered) return;
		const removeTool = toolManager.addTool({
			definition: JSON.parse(serializedDefinition),
			handler: latestHandlerRef,
		});
		return removeTool;
	}, [toolManager, serializedDefinition, can, isOffered]);
}

export const buildToolError = (error: string) => ({ ok: false, error });

/** Tells the model whether the screen has changed: it hasn't while an unsaved form asks whether to leave it. */
export async function reportNavigation(wasOpened: boolean, isVisible: () => boolean) {
	if (!wasOpened) return buildToolError("This screen can't be opened in the user's app");
	if (await waitUntilVisible(isVisible)) return { ok: true };
	return buildToolError(
		"It isn't on the screen yet. Something unsaved may be open there: then the app is asking the user whether to leave it.",
	);
}

/** The value, if it is a non-empty string. */
export const toNonEmptyText = (value: unknown): string | undefined =>
	typeof value === "string" && value ? value : undefined;
