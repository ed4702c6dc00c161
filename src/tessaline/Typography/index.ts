export { getTypographyStyles } from "./getTypographyStyles";
export { typographyStyles, useTypographyStyles } from "./styles";
export { LinkContext, Typography } from "./Typography";
export { TypographyGestureDetector } from "./TypographyGestureDetector";
export type * from "./types";
