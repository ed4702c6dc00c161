import type { InputTextProps } from "../InputText";

export type InputEmailProps = InputTextProps;
