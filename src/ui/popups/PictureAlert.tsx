import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scale } from '../../core/theme/windowDimensions';
import { ErrorCode } from '../errors/ErrorCode';
import { Layer } from '../layer/Layer';
import { Card } from './Card';
import { TitledMessage, type TitledMessageProps } from './TitledMessage';

type Props = TitledMessageProps & {
  visible: boolean;
  drawing: ReactNode;
  drawingTestID?: string;
  /** What a member can tell the insurer, in the corner. */
  code?: string;
  /** Its buttons: nothing else closes it. */
  children: ReactNode;
};

/** A pop-up under a drawing. */
export const PictureAlert = (props: Props) => {
  const { visible, drawing, drawingTestID, code = null, children, ...texts } = props;
  return (
    <Layer visible={visible}>
      <Card>
        <ErrorCode code={code} />
        <View style={styles.drawing} testID={drawingTestID}>
          {drawing}
        </View>
        <TitledMessage isCentred {...texts} />
        {children}
      </Card>
    </Layer>
  );
};

const styles = StyleSheet.create({ drawing: { alignItems: 'center', marginBottom: scale(4) } });
