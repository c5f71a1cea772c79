import { isValidElement, type ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Image, Text } from '../primitives';
import type { ImageStyle, TextStyle } from '../theme/resolve';

/** Pieces of any other type are left out. */
export interface WordPiece {
  wordType: 'text' | 'image' | (string & {});
  content?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Without it an image piece shows nothing. */
  imgUrl?: string;
  imgStyle?: StyleProp<ImageStyle>;
  /** Takes the place of the picture. */
  imgDom?: ReactNode;
}

interface WordMixProps {
  data?: readonly WordPiece[];
  /** 0 for any number. */
  numberOfLines?: number;
  lineHeight?: number;
  style?: StyleProp<TextStyle>;
  /** Follows every text piece. */
  textImageOffset?: string;
  /** Moves the pictures down. */
  imageTopOffset?: number;
}

type PieceProps = WordPiece & Required<Pick<WordMixProps, 'textImageOffset' | 'imageTopOffset'>>;

function Piece({ wordType, textImageOffset, imageTopOffset, ...piece }: PieceProps) {
  if (wordType === 'text') {
    return (
      <Text style={piece.textStyle}>
        {piece.content}
        {textImageOffset}
      </Text>
    );
  }
  if (wordType !== 'image' || isEmpty(piece.imgUrl)) return null;
  if (isValidElement(piece.imgDom)) return piece.imgDom;
  const offset = { transform: [{ translateY: imageTopOffset }] };
  return <Image source={{ uri: piece.imgUrl }} style={[styles.picture, offset, piece.imgStyle]} />;
}

/** A paragraph of texts and small pictures. */
export function WordMix(props: WordMixProps) {
  const { data = [], numberOfLines = 0, lineHeight = 18, textImageOffset = ' ', imageTopOffset = 0 } = props;
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, { lineHeight }, props.style]}>
      {data.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Piece key={index} {...piece} textImageOffset={textImageOffset} imageTopOffset={imageTopOffset} />
      ))}
    </Text>
  );
}

const styles = CStyleSheet.create({
  text: { fontSize: '$font_size', color: '$text_color' },
  picture: { width: 29, height: 20 },
});
