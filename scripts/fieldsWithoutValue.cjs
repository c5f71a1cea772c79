/** For Babel, which drops class fields that have a type but no value. Stores watch them, as they do in browsers. */
module.exports = ({ types }) => ({
  visitor: {
    Class(path) {
      for (const field of path.node.body.body) {
        if (field.type !== 'ClassProperty' || field.value || field.abstract) continue;
        field.value = types.identifier('undefined');
        field.definite = false;
      }
    },
  },
});
