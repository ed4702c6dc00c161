import { useCallback, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { alerts } from "@/platform/alerts";
import { remoteConfig, useRemoteConfig } from "@/providers/RemoteConfig";
import { CTA_VIEWED, recordEvent } from "@/utils/analytics";
import { navigateToStore } from "@/utils/store";
import { messages } from "./messages";

const record = (name: string) =>
	recordEvent({ name: CTA_VIEWED, customAttributes: { name }, sendToAmplitude: true });

/** Shows an update prompt above the app while this version is disabled by remote configuration. */
export function useForceUpgradeSetup(): void {
	const configs = useRemoteConfig();
	const { formatMessage } = useIntl();
	const isPrompting = useRef(false);

	const promptIfNeeded = useCallback(() => {
		if (!configs.hasLoadedConfigs || isPrompting.current) return;
		if (!remoteConfig.readBoolean("forceUpgrade")) return;
		isPrompting.current = true;
		record("force_upgrade");
		const update = {
			text: formatMessage(messages.forceUpdatePromptButton),
			onPress: () => {
				isPrompting.current = false;
				record("force_upgrade_update_now");
				void navigateToStore();
			},
		};
		alerts.alert(
			formatMessage(messages.forceUpdatePromptTitle),
			formatMessage(messages.forceUpdatePromptMessage),
			[update],
			{ cancelable: false },
		);
	}, [configs, formatMessage]);

	useEffect(promptIfNeeded, [promptIfNeeded]);
	useOnAppActiveState(promptIfNeeded);
}
