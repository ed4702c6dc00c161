import { MagicField } from "@/components/TextRewrite";
import { Content, InputText } from "@/tessaline";

/** Long texts of forms that have no screen yet. */
const Rewrite = () => (
	<Content>
		<MagicField>
			<InputText
				multiline
				placeholder="Client message"
				defaultValue="We finished the lawn & the beds. The gate is closed."
			/>
		</MagicField>
	</Content>
);

export default Rewrite;
