import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { ObjectList } from "@/features/WorkList";
import { open, POS_CLIENT_CREATE_ROUTE } from "@/navigation/routes";
import { Button } from "@/tessaline";
import { ListTitle } from "../../components/ListTitle";
import { useTrackOnFocus } from "../../hooks/useTrackOnFocus";
import { PosEvent } from "../../utils/posEvents";
import { messages } from "./messages";

const addClient = () => void open(POS_CLIENT_CREATE_ROUTE);

/** The business's clients. */
export function POSClients() {
	const { formatMessage } = useIntl();
	useTrackOnFocus(PosEvent.ViewedClientList);
	return (
		<View style={styles.screen}>
			<ListTitle title={formatMessage(messages.clients)}>
				<Button
					label={formatMessage(messages.newClient)}
					icon="add"
					size="small"
					fullWidth={false}
					onPress={addClient}
				/>
			</ListTitle>
			<ObjectList type="POS_CLIENTS" />
		</View>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
