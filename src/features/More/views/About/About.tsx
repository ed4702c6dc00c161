import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { TitledDetail } from "@/components/TitledDetail";
import { briskoNative } from "@/platform/briskoNative";
import { device } from "@/platform/device";
import { notices } from "@/platform/notices";
import { useUserContext } from "@/providers/User";
import {
	ActionItem,
	ActionItemGroup,
	Button,
	buildThemedStyles,
	Card,
	Content,
	Heading,
	showToast,
} from "@/tessaline";
import { PRIVACY_POLICY, TERMS_OF_SERVICE } from "@/utils/links";
import { ADVANCED_LOGGING_ENABLED, recordError } from "@/utils/logging";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { storage } from "@/utils/storage";
import { type DeviceInfo, describeAppVersion, describeDevice } from "../../utils/deviceTexts";
import { initiateRestart } from "./initiateRestart";
import { messages } from "./messages";
import { useClearMediaCache } from "./useClearMediaCache";
import { useFormatAccountTime } from "./useFormatAccountTime";

/** A text of this height is shown until the device's information is fetched, so that nothing moves then. */
const EMPTY_LINE = " ";

function useDeviceInfo(): DeviceInfo | undefined {
	const [deviceInfo, setDeviceInfo] = useState<DeviceInfo>();
	useEffect(() => {
		briskoNative.getDeviceInfoAsync().then(setDeviceInfo, recordError);
	}, []);
	return deviceInfo;
}

/** Shows the app's version, the device and whatever else support asks for first. */
export function About() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const tabsHeight = useBottomTabsTotalHeight();
	const { email } = useUserContext().user;
	const { formatAccountTime } = useFormatAccountTime();
	const deviceInfo = useDeviceInfo();
	const hasAdvancedLogging = storage.readBoolean(ADVANCED_LOGGING_ENABLED) === true;
	const isAndroid = device.system() === "android";
	return (
		<ScrollView
			contentContainerStyle={[styles.cards, { paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA }]}
		>
			<Card>
				<Content>
					<Heading>{formatMessage(messages.briskoInformationTitle)}</Heading>
					<TitledDetail
						title={formatMessage(messages.appVersion)}
						displayText={deviceInfo ? describeAppVersion(deviceInfo) : EMPTY_LINE}
					/>
					{email ? (
						<TitledDetail title={formatMessage(messages.emailAddress)} displayText={email} />
					) : null}
					<TitledDetail
						title={formatMessage(messages.accountTime)}
						displayText={formatAccountTime()}
					/>
					<TitledDetail
						title={formatMessage(messages.device)}
						displayText={deviceInfo ? describeDevice(deviceInfo) : EMPTY_LINE}
					/>
					{/* What belongs to the logging and the cache isn't translated. */}
					{hasAdvancedLogging ? (
						<TitledDetail title={formatMessage(messages.advancedLogging)} displayText="Enabled" />
					) : null}
					{/* Not in one fragment with the text, since `Content` would put no space between them. */}
					{hasAdvancedLogging ? (
						<View style={styles.button}>
							<Button
								size="small"
								type="secondary"
								fullWidth={false}
								label="Restart App"
								onPress={initiateRestart}
							/>
						</View>
					) : null}
					{isAndroid ? <ClearMediaCache /> : null}
				</Content>
			</Card>
			<Card>
				<ActionItemGroup>
					<ActionItem
						title={formatMessage(messages.privacyPolicy)}
						actionIcon="link"
						onPress={() => void openExternalUrl({ url: PRIVACY_POLICY })}
					/>
					<ActionItem
						title={formatMessage(messages.termsOfService)}
						actionIcon="link"
						onPress={() => void openExternalUrl({ url: TERMS_OF_SERVICE })}
					/>
				</ActionItemGroup>
			</Card>
			{isAndroid ? null : <ResetBadge />}
		</ScrollView>
	);
}

function ClearMediaCache() {
	const styles = useStyles();
	const { clearMediaCache, isClearing, isCleared } = useClearMediaCache();
	return (
		<View style={styles.button}>
			<Button
				size="small"
				type="secondary"
				fullWidth={false}
				label={isCleared ? "Cleared Cached Media Files ✅" : "Clear Cached Media Files 🗑️"}
				disabled={isCleared}
				loading={isClearing}
				onPress={() => void clearMediaCache()}
			/>
		</View>
	);
}

function ResetBadge() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const resetBadge = async () => {
		try {
			await notices.setBadge(0);
			showToast({ message: formatMessage(messages.badgeReset), bottomTabsVisible: true });
		} catch (error) {
			recordError(error);
		}
	};
	return (
		<Card>
			<Content>
				<View style={styles.button}>
					<Button
						size="small"
						type="secondary"
						fullWidth={false}
						label={formatMessage(messages.resetNotificationBadge)}
						onPress={() => void resetBadge()}
					/>
				</View>
			</Content>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	cards: { paddingTop: tokens["space-small"], gap: tokens["space-small"] },
	button: { alignItems: "flex-start" },
}));
