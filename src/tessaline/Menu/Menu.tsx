import { plain } from "../plain";
import type { MenuProps } from "./types";

export const Menu = ({ menuOptions }: MenuProps) =>
	plain(menuOptions.map(({ label }) => label).join(", "));
