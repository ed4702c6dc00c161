/*
 * Connects the four delegate tools of the voice conversation to one DelegateManager. The manager
 * is created once per mount, and the tools' handlers pass the model's arguments to it. When the
 * component goes away, the conversation is ended.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { useTool } from "../tools/useTool";
import { DelegateManager } from "./DelegateManager";
import { configs, type DelegateConfiguration } from "./delegateConfigurations";

/** Hands whatever no other tool can do to the service's own agent. */
export function useDelegateTools(): void {
	const { toolManager, client, eventBus, telemetry } = useBriskoAIVoice();
	const apiClient = useApolloClient();
	// The initialiser runs for the first render only, and the setter isn't taken, so all handlers
	// share one manager. It keeps the clients it was given then.
	const [manager] = useState(
		() =>
			new DelegateManager({
				apiClient,
				realtimeClient: client,
				eventBus,
				telemetry,
				navigator: toolManager.getNavigation(),
			}),
	);
	// The effect does nothing but return its cleanup. As the manager stays the same, a mere
	// rerender doesn't end the conversation.
	useEffect(() => () => manager.endConversation(), [manager]);

	useDelegateTool(manager, configs.delegate(toolManager.getAvailableCapabilities()));
	// Registered without the helper below, because its calls go to manager.confirm instead of
	// manager.delegate.
	const confirmation = configs.confirmDelegate();
	useTool(confirmation.definition, (toolArguments) => manager.confirm(confirmation, toolArguments));
	useDelegateTool(manager, configs.businessAdvice());
	useDelegateTool(manager, configs.productUsage());
}

/**
 * Calls a hook itself, so it must run unconditionally and in the same order at each render.
 */
function useDelegateTool(manager: DelegateManager, configuration: DelegateConfiguration): void {
	useTool(configuration.definition, (toolArguments) =>
		manager.delegate(configuration, toolArguments),
	);
}
