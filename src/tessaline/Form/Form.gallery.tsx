import { type PropsWithChildren, useCallback, useRef, useState } from "react";
import { View } from "react-native";
import { Chip } from "../Chip";
import { Content } from "../Content";
import {
	TessalineFormContext,
	type TessalineFormContextValue,
	tessalineFormContextDefaultValues,
	useTessalineContext,
} from "../context";
import { Heading } from "../Heading";
import { IconButton } from "../IconButton";
import { InputEmail } from "../InputEmail";
import { InputText } from "../InputText";
import { Switch } from "../Switch";
import { Text } from "../Text";
import { buildThemedStyles } from "../theme";
import { Form } from "./Form";
import {
	type FormBannerErrors,
	FormBannerMessageType,
	type FormSubmitError,
	FormSubmitErrorType,
} from "./types";

const saveResults = ["saves", "needs changes", "no answer"] as const;
type SaveResult = (typeof saveResults)[number];

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	header: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 56,
		backgroundColor: tokens["color-surface"],
	},
	saveResults: {
		flexDirection: "row",
		flexWrap: "wrap",
		gap: tokens["space-small"],
		padding: tokens["space-small"],
	},
	band: { marginBottom: tokens["space-small"], backgroundColor: tokens["color-surface"] },
}));

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function simulateSave(saveResult: SaveResult) {
	await wait(1200);
	if (saveResult === "saves") return "Saved";
	if (saveResult === "no answer") {
		throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Network request failed" };
	}
	throw {
		errorType: FormSubmitErrorType.UserError,
		userErrors: { email: "Email address is taken" },
	};
}

const toBannerErrors = (error: FormSubmitError): FormBannerErrors =>
	error.errorType === FormSubmitErrorType.NetworkError
		? { networkError: error.networkErrors }
		: {
				bannerError: {
					title: "Contact details cannot be saved. The following changes need to be made:",
					messages: Object.values(error.userErrors),
				},
			};

/** Simulates the app's navigation. */
function LeavableScreen({
	onLeave,
	children,
}: PropsWithChildren<{ onLeave: (message: string) => void }>) {
	const styles = useStyles();
	const { showAlert } = useTessalineContext();
	const leaveRef = useRef<() => void>(() => undefined);
	const removeListenerRef = useRef(() => undefined);
	const useConfirmBeforeBack = useCallback<TessalineFormContextValue["useConfirmBeforeBack"]>(
		({ alwaysPreventBack, shouldShowAlert, showLostProgressMessage }) => {
			leaveRef.current = () => {
				if (alwaysPreventBack) return;
				if (!shouldShowAlert) return onLeave("Left unchanged");
				showAlert(
					"Leave this form?",
					showLostProgressMessage ? "Your progress will be lost" : undefined,
					[
						{ text: "Cancel", style: "cancel" },
						{ text: "Leave", onPress: () => onLeave("Left with changes") },
					],
				);
			};
			return removeListenerRef;
		},
		[onLeave, showAlert],
	);
	return (
		<TessalineFormContext value={{ ...tessalineFormContextDefaultValues, useConfirmBeforeBack }}>
			<View style={styles.header}>
				<IconButton name="cross" accessibilityLabel="Close" onPress={() => leaveRef.current()} />
				<Heading level="subHeading">Edit contact details</Heading>
			</View>
			{children}
		</TessalineFormContext>
	);
}

function FormScreen() {
	const styles = useStyles();
	const [saveResult, setSaveResult] = useState<SaveResult>("saves");
	const [noticeText, setNoticeText] = useState<string>();
	const [formNumber, setFormNumber] = useState(0);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	const restartForm = useCallback((message: string) => {
		setNoticeText(message);
		setBannerErrors(undefined);
		setFormNumber((count) => count + 1);
	}, []);

	return (
		<View style={styles.screen}>
			<View style={styles.saveResults}>
				{saveResults.map((name) => (
					<Chip
						key={name}
						label={name}
						isActive={name === saveResult}
						onPress={() => setSaveResult(name)}
					/>
				))}
			</View>
			<LeavableScreen key={formNumber} onLeave={restartForm}>
				<Form
					initialValues={{ phone: "(208) 555-0142", email: "", sms: true }}
					onSubmit={() => simulateSave(saveResult)}
					onSubmitSuccess={restartForm}
					onSubmitError={(error) => setBannerErrors(toBannerErrors(error))}
					bannerErrors={bannerErrors}
					bannerMessages={
						noticeText
							? [{ message: noticeText, messageType: FormBannerMessageType.NoticeMessage }]
							: undefined
					}
					secondaryActions={[
						{
							label: "Remove contact",
							icon: "trash",
							destructive: true,
							handleAction: {
								onSubmit: () => wait(600),
								onSubmitSuccess: () => restartForm("Removed"),
							},
						},
					]}
				>
					<View style={styles.band}>
						<Content childSpacing="small">
							<Heading level="subHeading">Default phone number</Heading>
							<InputText name="phone" placeholder="Phone number" keyboard="phone-pad" />
							<Switch name="sms" label="Receives text messages" />
						</Content>
					</View>
					<View style={styles.band}>
						<Content childSpacing="small">
							<Heading level="subHeading">Notes</Heading>
							<InputText name="notes" placeholder="Instructions" multiline />
							<InputText name="gate" placeholder="Gate code" />
							<InputText name="parking" placeholder="Parking" />
						</Content>
					</View>
					<View style={styles.band}>
						<Content childSpacing="small">
							<Heading level="subHeading">Default email address</Heading>
							<InputEmail
								name="email"
								placeholder="Email address"
								validations={{ required: "Enter an email address" }}
							/>
							<Text level="textSupporting" variation="subdued">
								Clients answer to this address.
							</Text>
						</Content>
					</View>
				</Form>
			</LeavableScreen>
		</View>
	);
}

export default { title: "Form", Page: FormScreen };
