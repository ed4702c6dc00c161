import { useIntl } from "react-intl";
import {
	type Address,
	AddressOptionsSheet,
	handleMapAppLaunchBehaviour,
	useAddressActions,
} from "@/components/AddressOptions";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

/** Shows directions to an address, in the user's usual map app or in one chosen now. */
export function DirectionsIcon({ address }: { address: Address }) {
	const { formatMessage } = useIntl();
	const { sheetProps } = useAddressActions(address, "");
	return (
		<>
			<IconButton
				name="directions"
				color="interactive"
				accessibilityLabel={formatMessage(messages.directions)}
				onPress={() =>
					handleMapAppLaunchBehaviour(address, () => sheetProps.addressOptionsRef.current?.open())
				}
			/>
			<AddressOptionsSheet {...sheetProps} />
		</>
	);
}
