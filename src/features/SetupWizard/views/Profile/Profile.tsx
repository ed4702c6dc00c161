/*
 * Asks for the account owner's name and phone number in a wizard step. The form starts empty, and
 * after mounting, the name in the user's identity token is filled in through the form ref if there
 * is one. On saving, `toInput` derives the SMS consent and adds this step's route.
 */
import { useEffect, useRef } from "react";
import { deconstructJwt } from "@/modules/Authentication/tokens";
import { AUTH0_COMPANY_SETUP_ROUTE } from "@/navigation/routes";
import { identity } from "@/platform/identity";
import { type FormHandle, useOnMount } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { WizardStep } from "../../components/WizardStep";
import { useAppStateChange, useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { ProfileFormContent } from "./ProfileFormContent";

interface ProfileValues {
	accountOwnerName: string;
	phoneNumber: string;
	/**
	 * Has no initial value, so `toInput` turns it into a real boolean.
	 */
	smsMarketingNotifications: boolean;
}

/** The name from the Google or Apple account with which the user signed up. */
async function nameAtIdentityProvider(): Promise<string | undefined> {
	const credentials = await identity.credentials();
	const name = credentials && deconstructJwt(credentials.idToken)?.name;
	// A claim in a token can have any type, so anything but a string counts as no name, as do
	// absent credentials.
	return typeof name === "string" ? name : undefined;
}

/** The first step: the account owner's name and phone number. */
export function Profile() {
	const wizard = useSetupWizardSteps();
	const formRef = useRef<FormHandle<ProfileValues>>(null);

	const { appState } = useAppStateChange();
	const { trackAppStateChange } = wizard;
	useEffect(() => trackAppStateChange(appState), [trackAppStateChange, appState]);

	useOnMount(() => {
		// A failed lookup is recorded and goes no further: the name stays empty for the user to
		// type.
		nameAtIdentityProvider().then((accountOwnerName) => {
			// The lookup is asynchronous, so the form may be gone by the time it ends.
			if (accountOwnerName) formRef.current?.fillIn({ accountOwnerName });
		}, recordError);
	});

	// A ticked box with the number "" gives `smsOptIn: false`; it takes both a number and the tick
	// to give true.
	return (
		<WizardStep<ProfileValues>
			name="Profile"
			wizard={wizard}
			formRef={formRef}
			initialValues={{ accountOwnerName: "", phoneNumber: "" }}
			toInput={({ accountOwnerName, phoneNumber, smsMarketingNotifications }) => ({
				accountOwnerName,
				phoneNumber,
				// The box may have been ticked for a number that was removed again.
				smsOptIn: Boolean(phoneNumber && smsMarketingNotifications),
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					AUTH0_COMPANY_SETUP_ROUTE,
				]),
			})}
		>
			<ProfileFormContent />
		</WizardStep>
	);
}
