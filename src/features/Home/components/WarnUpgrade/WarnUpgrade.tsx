/*
 * Shows an overlay asking the user to update, if the remote config "warnUpgrade" is on and this
 * version hasn't been warned about. The version is stored when the overlay opens, which keeps it
 * from coming back. Viewing, dismissing and both buttons are tracked.
 */
import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { device } from "@/platform/device";
import { remoteConfig, useRemoteConfig } from "@/providers/RemoteConfig";
import { Button, Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { CTA_CLICKED, CTA_DISMISSED, CTA_VIEWED, recordEvent } from "@/utils/analytics";
import { storage, storeOptional, WARNED_VERSION_KEY } from "@/utils/storage";
import { navigateToStore } from "@/utils/store";
import { messages } from "./messages";

/**
 * A warning stored for 5.1 no longer counts once the app is 5.2, so that version can warn again.
 */
export const hasSeenWarnUpgrade = () =>
	storage.readString(WARNED_VERSION_KEY) === device.appVersion();

const trackCallToAction = (event: string, name: string) =>
	recordEvent({ name: event, customAttributes: { name }, sendToAmplitude: true });

/** Warns once per app version that it will soon be too old. */
export function WarnUpgrade() {
	const { formatMessage } = useIntl();
	const configs = useRemoteConfig();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const isPostponed = useRef(false);

	useEffect(() => {
		// The flag is read only after the configs have loaded. The effect runs again when they
		// change.
		if (!configs.hasLoadedConfigs || hasSeenWarnUpgrade()) return;
		if (!remoteConfig.readBoolean("warnUpgrade")) return;
		// Stored before opening, so a later change of the configs stops at the check above.
		storeOptional(WARNED_VERSION_KEY, device.appVersion());
		overlayRef.current?.open();
	}, [configs]);

	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.warnUpgradeHeading)}
			adjustToContentHeight
			showDismiss
			onOpen={() => trackCallToAction(CTA_VIEWED, "warn_upgrade")}
			onClose={() => {
				// Closing by "Do It Later" is tracked as a click, so it isn't counted as a
				// dismissal too.
				if (!isPostponed.current) trackCallToAction(CTA_DISMISSED, "warn_upgrade");
			}}
		>
			<Content>
				<Text>{formatMessage(messages.warnUpgradeText)}</Text>
				<Button
					label={formatMessage(messages.warnUpgradeConfirmText)}
					onPress={() => {
						// A store that can't be opened is ignored, and the click is tracked
						// without waiting for it.
						navigateToStore().catch(() => undefined);
						trackCallToAction(CTA_CLICKED, "warn_upgrade_update_now");
					}}
				/>
				<Button
					type="tertiary"
					label={formatMessage(messages.warnUpgradeDoItLater)}
					onPress={() => {
						// Has to be set before close(), because onClose reads it.
						isPostponed.current = true;
						overlayRef.current?.close();
						trackCallToAction(CTA_CLICKED, "warn_upgrade_do_it_later");
					}}
				/>
			</Content>
		</ContentOverlay>
	);
}
