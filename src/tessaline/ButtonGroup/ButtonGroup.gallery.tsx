import { useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { ButtonGroup } from "./ButtonGroup";

function Page() {
	const [lastPressed, setLastPressed] = useState("nothing");
	const createAction = (label: string) => ({ label, onPress: () => setLastPressed(label) });
	return (
		<ScrollView>
			<Content>
				<Text>Pressed: {lastPressed}. Switch to offline above, and try again.</Text>
				<ButtonGroup bottomSheetHeading="Visit" showCancelInBottomSheet>
					<ButtonGroup.PrimaryAction {...createAction("Pause Time")} buttonType="secondary" />
					<ButtonGroup.PrimaryAction {...createAction("Complete Visit")} />
					<ButtonGroup.SecondaryAction {...createAction("Get directions")} icon="directions" />
					<ButtonGroup.SecondaryAction {...createAction("Delete visit")} icon="trash" destructive />
				</ButtonGroup>
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction {...createAction("Also offline")} />
					<ButtonGroup.SecondaryAction {...createAction("Only online")} />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.SecondaryAction {...createAction("The first of three")} />
					<ButtonGroup.SecondaryAction {...createAction("The second")} />
					<ButtonGroup.SecondaryAction {...createAction("The third")} />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction {...createAction("Saving")} loading />
					<ButtonGroup.PrimaryAction
						customButton={<Button label="Own button" variation="cancel" fullHeight />}
					/>
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction {...createAction("Programar la siguiente cita")} />
					<ButtonGroup.PrimaryAction {...createAction("Cobrar")} buttonType="secondary" />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction
						{...createAction("Programar la siguiente cita")}
						buttonType="secondary"
					/>
					<ButtonGroup.PrimaryAction {...createAction("Registrar el pago recibido")} />
					<ButtonGroup.SecondaryAction {...createAction("Eliminar")} icon="trash" destructive />
				</ButtonGroup>
			</Content>
		</ScrollView>
	);
}

export default { title: "ButtonGroup", Page };
