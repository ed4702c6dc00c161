import { useState } from "react";
import { authenticatedPostRequest } from "@/modules/Authentication/requests";
import { Button, Content, InputText, Text } from "@/tessaline";

const sampleTexts = ["The gate code is 4711", "Could you come an hour later?", "Thank you!"];

/** Simulates a text from a client: from the latest sender, or from any number. */
export default function TextsFromClients() {
	const [number, setNumber] = useState("");
	const [result, setResult] = useState("");
	const sendText = async (content: string, hasPicture: boolean) => {
		const text = { number: number || undefined, content, hasPicture };
		const { errors } = await authenticatedPostRequest("/texts_from_clients", text);
		setResult(errors ? "The stand-in service didn't take it" : `Wrote "${content}"`);
	};
	return (
		<Content>
			<InputText
				placeholder="Phone number"
				value={number}
				onChangeText={(text) => setNumber(text ?? "")}
			/>
			{sampleTexts.map((text) => (
				<Button key={text} label={text} type="secondary" onPress={() => sendText(text, false)} />
			))}
			<Button
				label="With a picture"
				type="secondary"
				onPress={() => sendText("Here it is", true)}
			/>
			{result ? <Text>{result}</Text> : null}
		</Content>
	);
}
