import { useState } from "react";
import { GalleryPage, Sample } from "../galleryParts";
import { IconButton } from "../IconButton";
import { InputEmail } from "../InputEmail";
import { InputPassword } from "../InputPassword";
import { FilterButton, InputSearch } from "../InputSearch";
import { Text } from "../Text";
import { InputText } from "./InputText";

function TextFields() {
	return (
		<GalleryPage>
			<Sample title="Empty, filled, with the focus">
				<InputText placeholder="Job title" />
				<InputText placeholder="Job title" defaultValue="Spring clean-up" />
				<InputText placeholder="Job title" defaultValue="Spring clean-up" autoFocus />
			</Sample>
			<Sample title="Help and errors">
				<InputText placeholder="Web address" assistiveText="Clients see it on their invoices" />
				<InputText placeholder="Web address" defaultValue="greenleaf" invalid />
				<InputText
					placeholder="Web address"
					defaultValue="greenleaf"
					invalid="Enter an address with a dot, such as greenleaf.example"
				/>
			</Sample>
			<Sample title="Disabled, and only for reading">
				<InputText placeholder="Account number" disabled />
				<InputText placeholder="Account number" defaultValue="0042" disabled />
				<InputText placeholder="Account number" defaultValue="0042" readonly />
			</Sample>
			<Sample title="Prefix and suffix">
				<InputText
					placeholder="Address"
					defaultValue="12 Main Street"
					prefix={{ icon: "address" }}
				/>
				<InputText placeholder="Rate" defaultValue="45" prefix={{ label: "$" }} />
				<InputText placeholder="Length" defaultValue="90" suffix={{ label: "minutes" }} />
				<InputText
					placeholder="Client"
					defaultValue="Dana Whitlock"
					clearable="always"
					suffix={{ icon: "search", accessibilityLabel: "Search", onPress: () => undefined }}
				/>
			</Sample>
			<Sample title="Loading">
				<InputText placeholder="Summary" defaultValue="Mow the lawn" loading />
				<InputText placeholder="Summary" loading loadingType="glimmer" />
				<InputText
					placeholder="Summary"
					defaultValue="Mow the lawn"
					loading
					loadingType="glimmer"
					multiline
				/>
			</Sample>
			<Sample title="Several lines">
				<InputText placeholder="Instructions" multiline />
				<InputText
					placeholder="Instructions"
					multiline
					defaultValue="The gate code is 4471. Please close it behind you: the dog gets out otherwise, and it takes an hour to find him."
					toolbarVisibility="always"
					toolbar={
						<IconButton name="sparkles" accessibilityLabel="Rewrite" onPress={() => undefined} />
					}
				/>
				<InputText
					placeholder="Instructions"
					showMiniLabel={false}
					multiline
					defaultValue="Without its label"
				/>
			</Sample>
			<Sample title="E-mail and password">
				<InputEmail placeholder="Email address" defaultValue="dana.whitlock@" />
				<InputPassword placeholder="Password" defaultValue="open sesame" />
			</Sample>
			<Sample title="Long words">
				<InputText
					placeholder="Nombre de la empresa tal como aparece en las facturas"
					defaultValue="Mantenimiento de jardines Villanueva e Hijos"
				/>
			</Sample>
			<Search />
		</GalleryPage>
	);
}

function Search() {
	const [text, setText] = useState("");
	const [searchedText, setSearchedText] = useState("");
	return (
		<Sample title="Search">
			<InputSearch
				value={text}
				onChange={setText}
				onDebouncedChange={setSearchedText}
				placeholder="Search clients"
				prefix={{ icon: "search" }}
			/>
			<FilterButton accessibilityLabel="Filter" onClick={() => undefined} />
			<Text>Searched for: {searchedText || "nothing"}</Text>
		</Sample>
	);
}

export default { title: "Text fields", Page: TextFields };
