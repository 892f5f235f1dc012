export const ZIP_CODE_PATTERN = /(^\d{5}$)|(^\d{5}-\d{4}$)/;
/** What `phoneFormatter` makes of ten digits. */
export const PHONE_NUMBER_PATTERN = '^[(][0-9]{3}[)][ ][0-9]{3}[ ][0-9]{4}$';
