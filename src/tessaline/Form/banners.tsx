import { Banner } from "../Banner";
import { useTessalineI18n } from "../i18n";
import { Text } from "../Text";
import {
	CHANGE_UNCONFIRMED,
	type FormBannerErrors,
	type FormBannerMessage,
	FormBannerMessageType,
	PHONE_FULL,
	RECORD_DELETED,
	UNCONFIRMED,
} from "./types";

/** The reason why the last save failed. */
export function FormErrorBanner({ networkError, bannerError }: FormBannerErrors) {
	const { t } = useTessalineI18n();
	if (!networkError) {
		if (!bannerError) return null;
		return <Banner type="error" text={bannerError.title} details={bannerError.messages} />;
	}
	if (networkError === RECORD_DELETED || networkError === PHONE_FULL) {
		const reason = t(networkError === PHONE_FULL ? "errors.phoneFull" : "errors.notThere");
		return <Banner type="error" text={t("errors.couldNotSave")} details={[reason]} />;
	}
	const checksBeforeRetry = networkError === UNCONFIRMED;
	const isUnconfirmed = checksBeforeRetry || networkError === CHANGE_UNCONFIRMED;
	return (
		<Banner type={isUnconfirmed ? "warning" : "error"}>
			<Text>{t(isUnconfirmed ? "errors.unconfirmed" : "errors.couldNotSave")}</Text>
			{/* After much typing, users first want to know whether their input is lost. */}
			<Text variation="subdued">
				{t(checksBeforeRetry ? "errors.looksFirst" : "errors.nothingLost")}
			</Text>
		</Banner>
	);
}

export const FormMessageBanner = ({ bannerMessages }: { bannerMessages?: FormBannerMessage[] }) =>
	bannerMessages?.map(({ message, messageType }, index) => (
		<Banner
			key={index}
			type={messageType === FormBannerMessageType.WarningMessage ? "warning" : "notice"}
			text={message}
		/>
	));
