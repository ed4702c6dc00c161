/*
 * Shows one of three things in an overlay: an offer of automatic timers, an offer of reminders, or
 * a notice that the account no longer has location timers. The owner opens it through the ref that
 * it passes in. Each opening decides again which case applies, then either switches the phone's
 * setting off or records that the offer was made. The decision is held in state, because switching
 * the setting off changes what the same check returns afterwards.
 */
import { type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { LocationTimersMode } from "@/graphql/enums";
import { useLocationTimersMode } from "@/hooks/useLocationTimersMode";
import { MORE_TAB_ROUTE, open, PREFERENCE_SETTING_ROUTE } from "@/navigation/routes";
import {
	Button,
	buildThemedStyles,
	ContentOverlay,
	type ContentOverlayHandle,
	Text,
} from "@/tessaline";
import { CTA_CLICKED, recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { APP_HELP_CENTRE_LOCATION_TIMERS } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { LocationTimerOnboardingSVG, ManualLocationTimerOnboardingSVG } from "./drawings";
import { messages } from "./messages";
import { areLocationTimersNowDisabled, rememberOffer, turnLocationTimersOff } from "./offers";

const recordInteraction = (event: string, name: string) =>
	recordEvent({ name: event, customAttributes: { name }, sendToAmplitude: true });

/**
 * The notice takes precedence over the mode: an account that has lost the timers gets the same
 * text whether or not it was in reminder mode.
 */
function getTexts(isTurnedOff: boolean, isReminder: boolean) {
	if (isTurnedOff) {
		return {
			title: messages.overlayTitleDisabled,
			description: messages.overlayDescriptionDisabled,
		};
	}
	if (isReminder) {
		return {
			title: messages.overlayTitleReminderMode,
			description: messages.overlayDescriptionReminderMode,
		};
	}
	return { title: messages.overlayTitle, description: messages.overlayDescription };
}

interface Props {
	/**
	 * Shared with the owner, which calls `open` on it, while the main button here calls `close`.
	 */
	featureOverlayRef: RefObject<ContentOverlayHandle | null>;
	/** Whether the account has location timers. */
	isAvailable: boolean;
}

/** Offers timers that start by the phone's location, or says that they are no longer available. */
export function LocationTimersOverlay({ featureOverlayRef, isAvailable }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const isReminder = useLocationTimersMode() === LocationTimersMode.REMINDER;
	// Kept in state, since the text must not change once it is recorded as seen.
	const [isTurnedOff, setIsTurnedOff] = useState(() => areLocationTimersNowDisabled(isAvailable));
	const { title, description } = getTexts(isTurnedOff, isReminder);

	function handleOpen() {
		// Checked again at each opening, since the value from the first render may be out of date
		// if the overlay stays mounted between openings.
		const isNowTurnedOff = areLocationTimersNowDisabled(isAvailable);
		setIsTurnedOff(isNowTurnedOff);
		// The check must come before this call, which sets `timerEnabled` to false. With
		// `isAvailable` false, the check gives true before it and false after it, and a later
		// check would replace the notice with the offer. Returning here also keeps the notice from
		// being stored as an offer.
		if (isNowTurnedOff) return turnLocationTimersOff();
		recordInteraction(VIEWED_PAGE, "location_timer_onboarding_page");
		// The first call stores the time of the first offer and the second call that of the
		// second; further calls change nothing. `isOverlayDue` reads both times.
		rememberOffer();
	}
	function handleButtonPress() {
		featureOverlayRef.current?.close();
		// Below the notice the button only dismisses the overlay. For an offer it goes on to the
		// preferences, where the timers can be switched on.
		if (isTurnedOff) return;
		recordInteraction(CTA_CLICKED, "try_location_timer");
		open(MORE_TAB_ROUTE, { screen: PREFERENCE_SETTING_ROUTE });
	}
	return (
		<ContentOverlay
			ref={featureOverlayRef}
			title={formatMessage(title)}
			adjustToContentHeight
			onOpen={handleOpen}
		>
			<View style={styles.content}>
				<Text align="center">{formatMessage(description)}</Text>
				{isTurnedOff ? null : (
					<View style={styles.picture}>
						<Picture
							shapes={isReminder ? ManualLocationTimerOnboardingSVG : LocationTimerOnboardingSVG}
							grid={[200, 160]}
							width={200}
							height={160}
						/>
					</View>
				)}
				<Button
					label={formatMessage(
						isTurnedOff ? messages.buttonGotIt : messages.buttonToTimerPreferences,
					)}
					onPress={handleButtonPress}
				/>
				{isTurnedOff ? null : (
					<Button
						type="tertiary"
						variation="cancel"
						label={formatMessage(messages.buttonToHelpCenter)}
						onPress={() => {
							// Unlike the main button, this one doesn't close the overlay, so the
							// offer is still open afterwards.
							recordInteraction(CTA_CLICKED, "location_timer_help_center");
							void openExternalUrl({ url: APP_HELP_CENTRE_LOCATION_TIMERS });
						}}
					/>
				)}
			</View>
		</ContentOverlay>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-base"] },
	picture: { alignItems: "center" },
}));
