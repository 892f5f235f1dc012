/** Takes the place of Babel's stand-in for `{ ...object }`, which react-native-web calls for every style it draws. */
export default Object.assign;
