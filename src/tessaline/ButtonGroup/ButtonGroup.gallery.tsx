import { useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { ButtonGroup } from "./ButtonGroup";

function Page() {
	const [pressed, setPressed] = useState("nothing");
	const press = (label: string) => ({ label, onPress: () => setPressed(label) });
	return (
		<ScrollView>
			<Content>
				<Text>Pressed: {pressed}. Switch to offline above, and try again.</Text>
				<ButtonGroup bottomSheetHeading="Visit" showCancelInBottomSheet>
					<ButtonGroup.PrimaryAction {...press("Pause Time")} buttonType="secondary" />
					<ButtonGroup.PrimaryAction {...press("Complete Visit")} />
					<ButtonGroup.SecondaryAction {...press("Get directions")} icon="directions" />
					<ButtonGroup.SecondaryAction {...press("Delete visit")} icon="trash" destructive />
				</ButtonGroup>
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction {...press("Also offline")} />
					<ButtonGroup.SecondaryAction {...press("Only online")} />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.SecondaryAction {...press("The first of three")} />
					<ButtonGroup.SecondaryAction {...press("The second")} />
					<ButtonGroup.SecondaryAction {...press("The third")} />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction {...press("Saving")} loading />
					<ButtonGroup.PrimaryAction
						customButton={<Button label="Own button" variation="cancel" fullHeight />}
					/>
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction {...press("Programar la siguiente cita")} />
					<ButtonGroup.PrimaryAction {...press("Cobrar")} buttonType="secondary" />
				</ButtonGroup>
				<ButtonGroup>
					<ButtonGroup.PrimaryAction
						{...press("Programar la siguiente cita")}
						buttonType="secondary"
					/>
					<ButtonGroup.PrimaryAction {...press("Registrar el pago recibido")} />
					<ButtonGroup.SecondaryAction {...press("Eliminar")} icon="trash" destructive />
				</ButtonGroup>
			</Content>
		</ScrollView>
	);
}

export default { title: "ButtonGroup", Page };
