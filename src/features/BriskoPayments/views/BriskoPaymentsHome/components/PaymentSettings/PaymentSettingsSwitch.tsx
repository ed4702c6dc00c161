import { useState } from "react";
import type { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Switch } from "@/tessaline";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { useUpdatePaymentSettings } from "./useUpdatePaymentSettings";

interface Props {
	settingsName: BriskoPaymentsSettingsName;
	title: string;
	description?: string;
	/** The service's latest value. */
	value: boolean | null | undefined;
	setError: (hasError: boolean) => void;
	onSuccessCallback?: (enabled: boolean) => void;
}

/** A setting of the whole business. The switch moves at once, and then shows the service's answer. */
export function PaymentSettingsSwitch({
	settingsName,
	title,
	description,
	value,
	setError,
	onSuccessCallback,
}: Props) {
	const isAdmin = useUserContext().user.admin;
	const { updateSettings } = useUpdatePaymentSettings();
	const change = usePaymentsAccountChange(setError);
	const [wanted, setWanted] = useState<boolean>();
	const [turn, isTurning] = useOneAtATime(async (enabled: boolean) => {
		setWanted(enabled);
		await change(async () => {
			const answered = await updateSettings(settingsName, enabled);
			if (answered !== enabled) throw new Error(`The service keeps ${settingsName} as it was`);
			onSuccessCallback?.(enabled);
		});
		setWanted(undefined);
	});
	return (
		<Switch
			label={title}
			description={description}
			value={wanted ?? value ?? false}
			disabled={!isAdmin || isTurning}
			onValueChange={(enabled) => void turn(enabled)}
		/>
	);
}
