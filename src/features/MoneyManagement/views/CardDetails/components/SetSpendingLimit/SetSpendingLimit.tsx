/*
 * Lets the user edit a card's spending limit in a sheet. The parent opens it through
 * contentOverlayRef; the current limit seeds the form, and a save turns the text back into a
 * number and hands it to updateCardCallBack. Success makes the entered values the form's new
 * defaults.
 */
import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { Content, type ContentOverlayHandle, Text } from "@/tessaline";
import { EditOverlay } from "../../../../components/EditOverlay";
import { SpendingLimitInputs } from "../../../../components/SpendingLimitInputs";
import type { CardChange } from "../../useChangeCard";
import { useOverlayForm } from "../../useOverlayForm";
import { messages } from "./messages";

interface SetSpendingLimitProps {
	spendingLimitAmount?: number;
	spendingLimitInterval?: string;
	contentOverlayRef: RefObject<ContentOverlayHandle | null>;
	updateCardCallBack: (change: CardChange) => Promise<void>;
}

/**
 * The form holds text, so the amount is a string here. The keys must match the names passed to
 * SpendingLimitInputs.
 */
interface Values {
	spendingLimitAmount: string;
	spendingLimitInterval: string;
}

export function SetSpendingLimit({
	spendingLimitAmount,
	spendingLimitInterval,
	contentOverlayRef,
	updateCardCallBack,
}: SetSpendingLimitProps) {
	const { formatMessage } = useIntl();
	// An amount of 500 becomes "500"; a missing one becomes "", not "undefined".
	const { form, setCurrentAsDefaults } = useOverlayForm<Values>({
		spendingLimitAmount: String(spendingLimitAmount ?? ""),
		spendingLimitInterval: spendingLimitInterval ?? "",
	});
	return (
		<EditOverlay
			overlayRef={contentOverlayRef}
			title={formatMessage(messages.spendingLimitTitle)}
			form={form}
			onSave={async ({ spendingLimitAmount: amount, spendingLimitInterval: interval }) => {
				await updateCardCallBack({ spendingLimits: [{ amount: Number(amount), interval }] });
				// Must follow the await: a rejected update skips it, so values that weren't saved
				// don't become the defaults.
				setCurrentAsDefaults();
			}}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			errorMessage={formatMessage(messages.onSaveErrorMessage)}
		>
			<Text>{formatMessage(messages.spendingLimitMessage)}</Text>
			<Content spacing="none" childSpacing="small">
				<SpendingLimitInputs
					intervalName="spendingLimitInterval"
					amountName="spendingLimitAmount"
					defaultSpendingLimit={{ spendingLimitAmount, spendingLimitInterval }}
				/>
			</Content>
		</EditOverlay>
	);
}
