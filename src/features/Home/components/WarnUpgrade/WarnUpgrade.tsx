import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { device } from "@/platform/device";
import { remoteConfig, useRemoteConfig } from "@/providers/RemoteConfig";
import { Button, Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { CTA_CLICKED, CTA_DISMISSED, CTA_VIEWED, recordEvent } from "@/utils/analytics";
import { storage, storeOptional, WARNED_VERSION_KEY } from "@/utils/storage";
import { navigateToStore } from "@/utils/store";
import { messages } from "./messages";

export const hasSeenWarnUpgrade = () =>
	storage.readString(WARNED_VERSION_KEY) === device.appVersion();

const record = (event: string, name: string) =>
	recordEvent({ name: event, customAttributes: { name }, sendToAmplitude: true });

/** Warns once per app version that it will soon be too old. */
export function WarnUpgrade() {
	const { formatMessage } = useIntl();
	const configs = useRemoteConfig();
	const overlay = useRef<ContentOverlayHandle>(null);
	const isPutOff = useRef(false);

	useEffect(() => {
		if (!configs.hasLoadedConfigs || hasSeenWarnUpgrade()) return;
		if (!remoteConfig.readBoolean("warnUpgrade")) return;
		storeOptional(WARNED_VERSION_KEY, device.appVersion());
		overlay.current?.open();
	}, [configs]);

	return (
		<ContentOverlay
			ref={overlay}
			title={formatMessage(messages.warnUpgradeHeading)}
			adjustToContentHeight
			showDismiss
			onOpen={() => record(CTA_VIEWED, "warn_upgrade")}
			onClose={() => {
				if (!isPutOff.current) record(CTA_DISMISSED, "warn_upgrade");
			}}
		>
			<Content>
				<Text>{formatMessage(messages.warnUpgradeText)}</Text>
				<Button
					label={formatMessage(messages.warnUpgradeConfirmText)}
					onPress={() => {
						navigateToStore().catch(() => undefined);
						record(CTA_CLICKED, "warn_upgrade_update_now");
					}}
				/>
				<Button
					type="tertiary"
					label={formatMessage(messages.warnUpgradeDoItLater)}
					onPress={() => {
						isPutOff.current = true;
						overlay.current?.close();
						record(CTA_CLICKED, "warn_upgrade_do_it_later");
					}}
				/>
			</Content>
		</ContentOverlay>
	);
}
