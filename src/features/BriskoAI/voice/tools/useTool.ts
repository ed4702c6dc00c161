import { useEffect } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useLatest } from "@/utils/useLatest";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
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

/** The model hears whether something has moved. */
export const went = (hasMoved: boolean) =>
	hasMoved ? { ok: true } : refuse("This screen can't be opened in the user's app");

/** What the model gave, where it is a text. */
export const textOf = (value: unknown): string | undefined =>
	typeof value === "string" && value ? value : undefined;
