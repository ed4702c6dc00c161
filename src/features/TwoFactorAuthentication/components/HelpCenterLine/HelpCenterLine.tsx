import { PressableLine } from "@/components/PressableLine";
import { APP_HELP_CENTER_TWO_STEP_VERIFICATION } from "@/utils/links/constants";
import { openExternalUrl } from "@/utils/openExternalUrl";

/** Leads to the help center's page about two-step verification. */
export const HelpCenterLine = ({ info, linkText }: { info: string; linkText: string }) => (
	<PressableLine
		text={info}
		action={` ${linkText} `}
		accessibilityRole="link"
		onPress={() => openExternalUrl({ url: APP_HELP_CENTER_TWO_STEP_VERIFICATION })}
	/>
);
